namespace Tovana.Contents.Logic.Photos;

/// <summary>A wall full of photos, each of them a stage.</summary>
public abstract class PhotoScene : Lecture
{
    private const float PhotosAt = 245, PhotosApart = 285, ChoiceHeight = 385, ChoicesAboveEdge = 206, Between = 30, RowWidth = 1400;
    private const int ChoiceOrder = 50;

    /// <summary>Hangs up the photos, and makes a stage for each.</summary>
    protected void Hang<TStage, TPhoto>(LectureScene<BasicEntry, ShareData, StageBase> scene, Gallery gallery, params PhotoRound[] rounds)
        where TStage : PhotoStage, new() where TPhoto : Photo, new()
    {
        foreach (var (round, place) in rounds.Zip(Arrange.Row(rounds.Length, PhotosApart)))
        {
            var photo = Photo.Add<TPhoto>(gallery.Node, round.Look, round.Frame, place + new Vector2(0, PhotosAt));
            photo.Node.LocalAngles = new(0, 0, round.Turn);
            gallery.Hang(photo, round.Frame);
            scene.Stage<TStage>(stage =>
            {
                (stage.gallery, stage.photo, stage.question, stage.told) = (gallery, photo, round.Question, round.Told);
                LayOut(stage, round);
            });
        }
    }

    private static void LayOut(PhotoStage stage, PhotoRound round)
    {
        var row = new Node("answers", stage.Node).Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, -1), new(0, ChoicesAboveEdge))).Node;
        Picture[] pieces = [stage.photo.PieceOf(round.Look), .. round.Others.Select(other => stage.photo.PieceOf(other.Look))];
        var shape = pieces[0].Size.X / pieces[0].Size.Y;
        var height = MathF.Min(ChoiceHeight, ((RowWidth / pieces.Length) - Between) / shape);
        var spots = Arrange.Row(pieces.Length, (height * shape) + Between);
        (spots[0], spots[round.AnswerIndex]) = (spots[round.AnswerIndex], spots[0]);
        foreach (var (piece, spot) in pieces.Zip(spots))
        {
            var choice = row.Picture(piece, spot, height, ChoiceOrder).Node;
            choice.Name = $"choice {stage.choices.Count + 1}";
            choice.Area(new(height * shape, height));
            stage.choices.Add(choice);
        }
        stage.answers = [stage.choices[0]];
        stage.useShuffle = true;
        foreach (var (other, choice) in round.Others.Zip(stage.choices.Skip(1)))
            stage.reasons[choice] = other.Reason;
    }
}

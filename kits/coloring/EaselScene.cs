namespace Tovana.Modules.Coloring;

/// <summary>Pictures on an easel, with a pot of paint for each piece. Whoever derives from it says which pictures, and which numbers.</summary>
public abstract class EaselScene : Lecture
{
    private const float PictureSize = 690, PotSize = 210, PotsApart = 255, PotsY = -400;

    /// <summary>The picture, where it is painted, who celebrates, and the number of each piece.</summary>
    protected sealed record Easel(Painting Painting, Backdrop Studio, SkeletonData Friend, int[] Numbers);

    protected abstract IReadOnlyList<Easel> Easels { get; }

    protected abstract Color Cover { get; }

    public override IEnumerable<int> Numbers => Easels.SelectMany(static easel => easel.Numbers).Distinct();

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Cover);
        foreach (var round in Easels)
            scene.Stage<EaselStage>(stage =>
            {
                round.Studio.AddTo(stage.Node);
                stage.easel = stage.Node.Picture(s_easel, new(0, 20), order: 5).Node;
                stage.picture = stage.Node.PaintPicture(round.Painting, new(0, 110), PictureSize, order: 10);
                stage.sample = Sample(stage.Node, round.Painting, new(0, 110));
                stage.numbers = round.Numbers;
                // The smallest number is the first to be shown, wherever it stands in this play.
                stage.tools = [.. round.Numbers.Index().OrderBy(static piece => piece.Item).Zip(Game.Current.Random.Shuffle(Arrange.Row(5, PotsApart)), (piece, at) =>
                    PaintTool.Pot(stage.Node, piece.Item, round.Painting.Pieces[piece.Index].Color, new(at.X, PotsY), PotSize))];
                stage.character = stage.Node.Figure(round.Friend, new(480, -440), height: 620, order: 60);
                stage.character.Node.IsSwitchedOn = false;
                stage.particle = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    /// <summary>How the picture looks with all its colours.</summary>
    private static Node Sample(Node stage, Painting painting, Vector2 at)
    {
        var sample = new Node("sample", stage) { LocalPosition = new(at, 0) };
        foreach (var look in painting.Pieces.Select(static piece => piece.Look(piece.Color)).Concat(painting.Details is { } details ? [details] : []).Index())
            sample.Picture(look.Item, default, PictureSize, order: 10 + look.Index);
        return sample;
    }

    private static readonly Picture s_easel = Picture.Draw("easel", 1000, 1040, static p =>
    {
        var wood = Color.Rgb(0xC08A55);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Draw(o => o.Move(side * 200, 400).Line(side * 240, 400).Line(side * 400, -500).Line(side * 350, -500).Close()), wood.Darker(0.15f));
        p.Fill(Shape.Box(Rect.Around(new(0, 84), new(820, 800)), 24), wood.Darker(0.1f));
        p.Fill(Shape.Box(Rect.Around(new(0, 90), new(790, 770)), 18), Color.Rgb(0xFFFBF0));
        p.Fill(Shape.Box(Rect.Around(new(0, -318), new(880, 44)), 12), wood);
    });
}

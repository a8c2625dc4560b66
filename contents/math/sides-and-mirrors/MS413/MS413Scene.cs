namespace Tovana.Contents.Math.MS413;

/// <summary>Four sheets with half a picture to complete and to fold, and one to paint on.</summary>
public sealed class MS413Scene : Lecture
{
    private const float SheetY = 140, PiecesY = -345, PiecesWidth = 1200, LeastTouch = 110;

    private static (TwinPicture Picture, string Task, string Folding, string Folded, string Ending)[] Rounds =>
    [
        (FoldPictures.Butterfly, MS413_SoundKey.kr_ms413_na4_01, MS413_SoundKey.kr_ms413_na4_04, MS413_SoundKey.kr_ms413_na4_05, MS413_SoundKey.ButterflyDone),
        (FoldPictures.Boat, MS413_SoundKey.kr_ms413_na4_07, MS413_SoundKey.kr_ms413_na4_02, "", MS413_SoundKey.BoatDone),
        (FoldPictures.Clown, MS413_SoundKey.ClownTask, "", "", MS413_SoundKey.ClownDone),
        (FoldPictures.Castle, MS413_SoundKey.CastleTask, "", "", MS413_SoundKey.CastleDone),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<TickEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCDEBC4));
        foreach (var round in Rounds)
            scene.Stage<MS413_Stage>(stage =>
            {
                Backdrops.Table.AddTo(stage.Node);
                stage.tools = [stage.Node.Picture(Pictures.Get("scissors"), new(-590, 120), 170, order: 5).Node, stage.Node.Picture(Pictures.Get("crayon"), new(590, 60), 170, order: 5).Node];
                AddSheet(stage, round.Picture);
                (stage.task, stage.folding, stage.folded, stage.ending) = (round.Task, round.Folding, round.Folded, round.Ending);
            });
        scene.Stage<MS413_PaintStage>(stage =>
        {
            stage.paint = stage.Node.PaintingDesk([Colors.Red, Colors.Yellow, Colors.Blue, Colors.Purple, Colors.Ink]).PaintManager;
            var sheet = stage.paint.Size;
            stage.paint.AddBasket(stage.Node, new(630, -60));
            stage.paint.Node.Picture(Crease(sheet.Y), default, sheet.Y, order: 12);
        });
    }

    private static void AddSheet(MS413_Stage stage, TwinPicture picture)
    {
        stage.axis = picture.FoldsUp ? Vector3.UnitX : Vector3.UnitY;
        var sheet = new Node("sheet", stage.Node) { LocalPosition = new(0, SheetY, 0) };
        stage.other = new Node("complete half", sheet);
        stage.other.Picture(picture.Draw(isComplete: true), picture.Half.Center, picture.Half.Height, order: 10);
        stage.paper = new Node("half to complete", sheet);
        Mirrored(stage.paper, picture, picture.Draw(isComplete: false), picture.Mirror(picture.Half.Center), order: 20);
        stage.slots = [.. picture.Parts.Select(part =>
        {
            var gap = Mirrored(stage.paper, picture, part.Gap, picture.Mirror(part.Middle), order: 22);
            gap.Area(Vector2.Max(part.Size, new(LeastTouch)));
            return gap.Add<DropPlace>(static place => place.TakesAlong = true);
        })];
        var tray = Game.Current.Random.Shuffle(Arrange.Row(picture.Parts.Length, PiecesWidth / picture.Parts.Length));
        stage.pieces = [.. picture.Parts.Select((part, i) =>
        {
            var piece = Mirrored(stage.Node, picture, part.Piece, tray[i] + new Vector2(0, PiecesY), order: 40);
            piece.Area(Vector2.Max(part.Size, new(LeastTouch)));
            return piece.Add<LoosePiece>();
        })];
        stage.clear = stage.Node.Effect(Particles.Stars);
    }

    /// <summary>A picture as the other half shows it.</summary>
    private static Node Mirrored(Node parent, TwinPicture picture, Picture look, Vector2 at, int order)
    {
        var renderer = parent.Picture(look, at, order: order);
        (renderer.FlipX, renderer.FlipY) = (!picture.FoldsUp, picture.FoldsUp);
        return renderer.Node;
    }

    private static Picture Crease(float height) => Picture.Draw("crease", 12, height, p =>
    {
        for (var y = -height / 2; y < height / 2; y += 44)
            p.Fill(Craft.Box(0, y + 22, 6, 22, 3), Colors.Ink.WithAlpha(0.25f));
    });
}

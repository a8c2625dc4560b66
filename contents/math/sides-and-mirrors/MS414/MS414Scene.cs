namespace Tovana.Contents.Math.MS414;

/// <summary>Half a picture before a mirror: laid freely, completed, and seen in the mind before the mirror shows it.</summary>
public sealed class MS414Scene : Lecture
{
    private const float PiecesY = -345, OptionSize = 0.4f, LeastTouch = 120;
    private const int PieceOrder = 42;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF7D9EA));
        scene.Stage<MS414_FreeStage>(static stage =>
        {
            Furnish(stage, Backdrops.DressingRoom, Guests.Get("princess"), MirrorBoard.Grid(MS414_FreeStage.Cell), isTurned: false, MirrorBoard.Mist);
            stage.page = new Node("page", stage.board) { LocalPosition = new(MirrorBoard.Page.Center, 0) }.Add<DropPlace>(static page => (page.Room, page.Spot) = (Tiles.Length, null));
            stage.page.Node.Area(MirrorBoard.Page.Size);
            stage.pieces = [.. Tiles.Zip(Arrange.Row(Tiles.Length, MS414_Stage.PiecesWidth / Tiles.Length), (tile, at) => Piece(stage.Node, tile, at).Add<LoosePiece>())];
            (stage.opening, stage.task, stage.ending) = (MS414_SoundKey.kr_ms414_na4_01, MS414_SoundKey.kr_ms414_na4_02, MS414_SoundKey.kr_ms414_na4_03);
        });
        scene.Stage<MS414_FillStage>(static stage =>
        {
            AddHalf(stage, Backdrops.Space, Guests.Get("alien"), MirrorPictures.Rocket);
            (stage.opening, stage.task, stage.ending) = (MS414_SoundKey.kr_ms414_na4_04, MS414_SoundKey.kr_ms414_na4_05, MS414_SoundKey.kr_ms414_na4_06);
        });
        scene.Stage<MS414_FillStage>(static stage =>
        {
            AddHalf(stage, Backdrops.Orchard.In(Season.Autumn), Guests.Get("raccoon"), MirrorPictures.Owl);
            (stage.task, stage.ending) = (MS414_SoundKey.OwlTask, MS414_SoundKey.kr_ms414_na4_07);
        });
        scene.Stage<MS414_GuessStage>(static stage =>
        {
            var (picture, armless) = (MirrorPictures.Snowman, MirrorPictures.Snowman with { Parts = MirrorPictures.Snowman.Parts[1..] });
            AddOptions(stage, Backdrops.SnowField, Guests.Get("polar bear"), picture, (picture, true, MS414_SoundKey.SameWay), (armless, false, MS414_SoundKey.NoArm), (picture, false, ""));
            (stage.opening, stage.task, stage.ending) = (MS414_SoundKey.kr_ms414_na4_08, MS414_SoundKey.kr_ms414_na4_09, MS414_SoundKey.kr_ms414_na4_10);
        });
        scene.Stage<MS414_GuessStage>(static stage =>
        {
            var picture = MirrorPictures.Crown;
            var other = picture with { Parts = [picture.Parts[0] with { Color = picture.Parts[1].Color }, picture.Parts[1] with { Color = picture.Parts[0].Color }] };
            AddOptions(stage, Backdrops.Castle.In(Season.Spring), Guests.Get("dwarf"), picture, (other, false, MS414_SoundKey.OtherJewels), (picture, false, ""), (picture, true, MS414_SoundKey.SameWay));
            (stage.task, stage.ending) = (MS414_SoundKey.CrownTask, MS414_SoundKey.kr_ms414_na4_11);
        });
    }

    /// <summary>Each looks different from the other side, and fills four cells of the grid.</summary>
    private static Picture[] Tiles => field ??=
    [
        Tile(Colors.Red, Shape.Pie(new(-78, -78), 156, 0, 90)),
        Tile(Colors.Yellow, Shape.Polygon(new(-78, -78), new(78, -78), new(78, 78))),
        Tile(Colors.Blue, Shape.Circle(78).Cut(Shape.Circle(new(-44, 24), 62))),
        Tile(Colors.Green, Shape.Draw(static o => o.Move(-78, -78).Curve(-70, 70, 78, 78).Curve(70, -70, -78, -78).Close())),
        Tile(Colors.Pink, Shape.Polygon(new(-78, -78), new(0, -78), new(78, 0), new(0, 78), new(-78, 78), new(0, 0))),
    ];

    private static Picture Tile(Color color, Shape shape) => Picture.Draw("piece", 160, 160, p =>
    {
        p.Fill(shape, color);
        p.Stroke(shape, color.Darker(0.2f), 4);
    });

    private static void Furnish(MS414_Stage stage, Backdrop place, SkeletonData friend, Picture page, bool isTurned, Picture cover)
    {
        place.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(friend, new(-585, -190), 1.15f, order: 5);
        stage.Node.AddTabletop(Colors.Wood, order: 10);
        stage.board = new Node("board", stage.Node) { LocalPosition = new(0, MirrorBoard.Y, 0) };
        MirrorBoard.Add(stage.board, page, isTurned);
        stage.cover = stage.board.Picture(cover, MirrorBoard.Glass.Center, MirrorBoard.Glass.Height, MirrorBoard.CoverOrder).Node;
        stage.clear = stage.Node.Effect(Particles.Stars);
    }

    private static void AddHalf(MS414_FillStage stage, Backdrop place, SkeletonData friend, TwinPicture picture)
    {
        Furnish(stage, place, friend, picture.Draw(isComplete: false), isTurned: true, MirrorBoard.Mist);
        stage.slots = [.. picture.Parts.Select(part => Turned(stage.board, part.Gap, picture.Mirror(part.Middle), MirrorBoard.PageOrder + 2).Add<DropPlace>(static place => place.TakesAlong = true))];
        var tray = Arrange.Row(picture.Parts.Length, MS414_Stage.PiecesWidth / picture.Parts.Length).ExShuffle();
        stage.pieces = [.. picture.Parts.Zip(tray, static (part, at) => (Part: part, At: at)).Select(laid => Turned(stage.Node, laid.Part.Piece, laid.At + new Vector2(0, PiecesY), PieceOrder).Add<LoosePiece>())];
    }

    private static void AddOptions(MS414_GuessStage stage, Backdrop place, SkeletonData friend, TwinPicture picture, params (TwinPicture Half, bool IsTurned, string Reason)[] options)
    {
        Furnish(stage, place, friend, picture.Draw(isComplete: true), isTurned: true, MirrorBoard.Cloth);
        stage.cover.Area(MirrorBoard.Glass.Size);
        stage.cloth = stage.cover.Add<DropPlace>(static cloth => cloth.TakesAlong = true);
        stage.pieces = [.. options.Zip(Arrange.Row(options.Length, 300).ExShuffle(), (option, at) =>
        {
            var look = stage.Node.Picture(option.Half.Draw(isComplete: true), at + new Vector2(0, PiecesY), picture.Half.Height, PieceOrder);
            look.FlipX = option.IsTurned;
            look.Node.LocalScale = new(OptionSize);
            look.Node.Area(picture.Half.Size);
            return look.Node.Add<LoosePiece>();
        })];
        stage.reasons = [.. options.Select(static option => option.Reason)];
    }

    /// <summary>A part of the half that lies before the mirror.</summary>
    private static Node Turned(Node parent, Picture look, Vector2 at, int order)
    {
        var renderer = parent.Picture(look, at, order: order);
        renderer.FlipX = true;
        renderer.Node.Area(Vector2.Max(look.Size, new(LeastTouch)));
        Mirrors.Face(renderer.Node);
        return renderer.Node;
    }

    private static Node Piece(Node parent, Picture look, Vector2 at)
    {
        var piece = parent.Picture(look, at + new Vector2(0, PiecesY), order: PieceOrder).Node;
        piece.Area(look.Size);
        Mirrors.Face(piece);
        return piece;
    }
}

namespace Tovana.Contents.Logic.LR613;

/// <summary>Five friends, and a box of blocks for each.</summary>
public sealed class LR613Scene : Lecture
{
    private const float Ground = -235, Size = 1.3f, Middle = -90, HeroAt = 505, HeroSize = 0.95f, BoxHeight = 230;
    private const float CardsAt = -402, CardsApart = 300, CardWidth = 256, CardHeight = 226, OnCard = 176;

    private const float Belly = 64;
    private static readonly Color s_ice = Color.Rgb(0xB5DAF5);

    private static readonly Building s_tower = new("tower", [new(0, 100), new(0, 0), new(0, 201)], Block.Square(Colors.Yellow), Block.Square(Colors.Blue), Block.Roof(Colors.Red));

    private static readonly Building s_snowman = new("snowman", [new(0, 236), new(0, 29), new(0, 139)], Block.Hat, Block.Ball(s_ice, Belly), Block.Ball(s_ice)) { Finish = (SnowFace, new(0, 139)) };

    private static readonly Building s_house =
        new("house", [new(-75, -14), new(0, 135), new(75, -14)], Block.Square(Colors.Orange, 148), Block.Roof(Colors.Blue, 300, 148), Block.Square(Colors.Yellow, 148));

    private static readonly Building s_ball = new("ball", [new(74.5f, 137), new(74.5f, -10), new(-74.5f, 137), new(-74.5f, -10)],
        Block.Quarter(Colors.Red, 1, 1), Block.Quarter(Colors.Yellow, 1, -1), Block.Quarter(Colors.Blue, -1, 1), Block.Quarter(Colors.Green, -1, -1));

    private static readonly Building s_rocket = new("rocket", [new(51.5f, 3), new(0, 106), new(-51.5f, 3), new(0, 209)],
        Block.Fin(Colors.Orange, 1), Block.Square(Colors.Blue), Block.Fin(Colors.Orange, -1), Block.Roof(Colors.Red));

    /// <summary>The first picture is the right one. The others hold blocks that aren't there, never the same ones in another order.</summary>
    private static readonly (Backdrop Where, SkeletonData Hero, Building[] Pictures, string Appear, string Told, string Fail, string Correct)[] s_boxes =
    [
        (Backdrops.ToyRoom, Cast.Dozo, [
            s_tower,
            s_tower.With("ball on top", Block.Square(Colors.Yellow), Block.Square(Colors.Blue), Block.Ball(Colors.Green)),
            s_tower.With("ball in the middle", Block.Ball(Colors.Green), Block.Square(Colors.Blue), Block.Roof(Colors.Red))],
            LR613_SoundKey.appear0, LR613_SoundKey.told0, LR613_SoundKey.fail0, LR613_SoundKey.correct0),
        (Backdrops.PolarLand, Cast.Vovev, [
            s_snowman,
            s_snowman.With("red hat", Block.Roof(Colors.Red), Block.Ball(s_ice, Belly), Block.Ball(s_ice)),
            s_snowman.With("blue with a red hat", Block.Roof(Colors.Red), Block.Ball(Colors.Blue, Belly), Block.Ball(Colors.Blue))],
            LR613_SoundKey.appear1, LR613_SoundKey.told1, LR613_SoundKey.fail1, LR613_SoundKey.correct1),
        (Backdrops.Garden, Cast.Vezez, [
            s_house,
            s_house.With("round roof", Block.Square(Colors.Orange, 148), Block.Dome(Colors.Blue), Block.Square(Colors.Yellow, 148)),
            s_house.With("green round roof", Block.Square(Colors.Yellow, 148), Block.Dome(Colors.Green), Block.Square(Colors.Orange, 148))],
            LR613_SoundKey.appear2, LR613_SoundKey.told2, LR613_SoundKey.fail2, LR613_SoundKey.correct2),
        (Backdrops.Beach, Cast.Vezo, [
            s_ball,
            s_ball.With("square", Block.Square(Colors.Red, 148), Block.Square(Colors.Yellow, 148), Block.Square(Colors.Blue, 148), Block.Square(Colors.Green, 148)),
            s_ball.With("half a ball", s_ball.Blocks[0], Block.Square(Colors.Yellow, 148), s_ball.Blocks[2], Block.Square(Colors.Green, 148))],
            LR613_SoundKey.appear3, LR613_SoundKey.told3, LR613_SoundKey.fail3, LR613_SoundKey.correct3),
        (Backdrops.Space, Cast.Bimo, [
            s_rocket,
            s_rocket.With("car", Block.Ball(Colors.Green), Block.Square(Colors.Blue), Block.Ball(Colors.Green), Block.Roof(Colors.Red)),
            s_rocket.With("tall car", Block.Ball(Colors.Orange), Block.Square(Colors.Blue), Block.Ball(Colors.Orange), Block.Square(Colors.Red))],
            LR613_SoundKey.appear4, LR613_SoundKey.told4, LR613_SoundKey.fail4, LR613_SoundKey.correct4),
    ];

    private static Picture SnowFace => Picture.Draw("face of a snowman", 100, 100, static p =>
    {
        foreach (var x in new[] { -17, 17 })
            p.Fill(Shape.Circle(new(x, 12), 6), Colors.Ink);
        p.Fill(Shape.Rounded(3, new(-4, 3), new(-4, -9), new(34, -7)), Colors.Orange);
        p.Stroke(Shape.Draw(static o => o.Move(-16, -18).Curve(-8, -28, 8, -28, 16, -18)), Colors.Ink, 5);
    });

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD98A));
        foreach (var box in s_boxes)
            scene.Stage<LR613_Stage>(stage =>
            {
                box.Where.AddTo(stage.Node);
                stage.hero = stage.Node.Figure(box.Hero, new(HeroAt, Ground), HeroSize, order: 12);
                stage.box = stage.Node.Picture(Things.Box(Colors.Purple), new(Middle, Ground + (BoxHeight / 2)), BoxHeight, order: 20).Node.Add<LR613_Box>();
                AddBlocks(stage, box.Pictures[0]);
                stage.choices = [.. box.Pictures.Zip(Arrange.Row(box.Pictures.Length, CardsApart), (building, at) => Card(stage.Node, building, at + new Vector2(Middle, CardsAt)))];
                stage.answers = [stage.choices[0]];
                stage.useShuffle = true;
                (stage.appear, stage.told, stage.fail, stage.correct) = (box.Appear, box.Told, box.Fail, box.Correct);
            });
    }

    /// <summary>They lie side by side, and know where they belong.</summary>
    private static void AddBlocks(LR613_Stage stage, Building building)
    {
        var foot = new Vector2(Middle, Ground - (building.Area.Bottom * Size));
        var count = building.Blocks.Length;
        stage.correctPos = [.. building.Places.Select(place => new Vector3(foot + (place * Size), 0))];
        stage.blocks = [.. building.Blocks.Zip(Arrange.Row(count, count > 3 ? 212 : 300), (block, at) =>
        {
            var height = block.Picture.Size.Y * Size;
            return stage.Node.Picture(block.Picture, new(at.X + Middle, Ground + (height / 2)), height, order: 15).Node;
        })];
        if (building.Finish is not { } finish)
            return;
        stage.finish = stage.Node.Picture(finish.Look, foot + (finish.At * Size), finish.Look.Size.Y * Size, order: 16).Node;
        stage.finish.IsSwitchedOn = false;
    }

    private static Node Card(Node stage, Building building, Vector2 at)
    {
        var card = stage.Picture(Things.Card("", Colors.Purple, CardWidth, CardHeight), at, CardHeight + (2 * Things.ShadowMargin), order: 40).Node;
        card.Name = $"picture of {building.Name}";
        card.Picture(building.Picture, new(0, 3), OnCard, order: 41);
        return card;
    }
}

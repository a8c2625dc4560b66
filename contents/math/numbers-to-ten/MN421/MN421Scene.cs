namespace Tovana.Contents.Math.MN421;

/// <summary>A street full of numbers, and five sheets of paper for digits of one's own.</summary>
public sealed class MN421Scene : Lecture
{
    private static readonly (uint Color, string Thing)[] s_sheets = [(0xE8503A, "red-apple"), (0x3D8BE0, "blue-heart"), (0x4BB56A, "four-leaf-clover"), (0xF08A2E, "tangerine"), (0x8E6BE0, "grapes")];

    /// <summary>The number of a house.</summary>
    private static readonly Vector2 s_plate = new(-600, -58);

    private static readonly Vector2 s_balloon = new(-190, -100);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MN421_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE9A8));
        scene.Stage<MN421_Intro>(static intro =>
        {
            Backdrops.Street.AddTo(intro.Node);
            // Over the door, and below the windows.
            intro.Node.Picture(Things.Card("", Colors.Blue, 130, 84), s_plate, 66, order: 5).Node.Words("12", new(0, 2), 40, Colors.Ink, order: 6);
            intro.Node.Picture(Things.Clock(3), new(105, 100), 230, order: 5).OnPosts();
            intro.Node.Picture(Things.Calendar("May", "5"), new(450, -90), 250, order: 5).OnPosts();
            // Its string is tied to the bus.
            intro.Node.Picture(Pictures.Get("balloon").Tint(Colors.Red), s_balloon, 210, order: 8).Node.Words("7", new(0, 30), 78, Color.White, order: 9);
            var bus = intro.Node.Figure(Vehicles.Get("bus"), new(0, -480), 0.8f, order: 10);
            bus.Seat(Cast.Dodu);
            bus.Node.Picture(Things.Card("", Color.White, 110, 100), new(-70, 112), 92, order: 11).Node.Words("8", new(0, 3), 74, Colors.Ink, order: 12);
            intro.stops =
            [
                new(s_plate, 200) { Line = MN421_SoundKey.kr_mn421_na_02 },
                new(new(105, 100), 260) { Line = MN421_SoundKey.kr_mn421_na_03 },
                new(new(450, -90), 260) { Line = MN421_SoundKey.kr_mn421_na_04 },
                new(s_balloon, 230) { Line = MN421_SoundKey.kr_mn421_na_05 },
                new(new(60, -280), 260) { Line = MN421_SoundKey.kr_mn421_na_06 },
                new(default, 540) { Line = MN421_SoundKey.kr_mn421_na_07 },
            ];
        });
        foreach (var (i, (color, thing)) in s_sheets.Index())
            scene.Stage<MN421_Stage>(stage =>
            {
                Backdrops.ClearDesk.AddTo(stage.Node);
                (stage.turn, stage.page, stage.thing) = (i, stage.Node, Pictures.Get(thing));
                stage.brush = Picture.Draw($"paint {color}", 120, 120, p => p.Fill(Shape.Circle(58), Color.Rgb(color)));
            });
    }
}

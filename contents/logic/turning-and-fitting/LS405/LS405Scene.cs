namespace Tovana.Contents.Logic.LS405;

/// <summary>Five castles behind a curtain, two or three doors in each, and somebody with a key in two pieces.</summary>
public sealed class LS405Scene : Lecture
{
    private const int InFront = 900;
    private const float Ground = -230, DoorHeight = 480, DoorsApart = 320, DoorsAt = 130, WallHeight = 610, KeySize = 0.68f;

    private static readonly Vector2 s_key = new(130, -392);

    /// <summary>The first key opens the door at the place that is named; the others fit the other doors.</summary>
    private static readonly (Backdrop Where, uint Stone, Color Curtain, SkeletonData Hero, JoinedForm[] Keys, int AnswerIndex, string Hi, string Look, string Fail, string Smile)[] s_rounds =
    [
        (Backdrops.Meadow, 0xCFC3D6, Colors.Red, Cast.Bimo, [Keys.Make("heart key", Forms.Heart, [44, 44]), Keys.Make("round key", Forms.Ball, [44, 44])], 1,
            LS405_SoundKey.hi_0, LS405_SoundKey.look_0, LS405_SoundKey.fail_0, LS405_SoundKey.smile_0),
        (Backdrops.Beach, 0xEBCB8B, Colors.Pink, Cast.Bimo, [Keys.Make("flower key", Forms.Flower, [50]), Keys.Make("star key", Forms.Star, [50])], 0,
            LS405_SoundKey.hi_1, LS405_SoundKey.look_1, LS405_SoundKey.fail_1, LS405_SoundKey.smile_1),
        (Backdrops.SnowField, 0xA9D8F0, Colors.Purple, Cast.Vezo, [Keys.Make("star key with two teeth", Forms.Star, [46, 46]), Keys.Make("drop key with two teeth", Forms.Drop, [46, 46]), Keys.Make("star key with one tooth", Forms.Star, [46])], 2,
            LS405_SoundKey.hi_2, LS405_SoundKey.look_2, LS405_SoundKey.fail_2, LS405_SoundKey.smile_2),
        (Backdrops.FairyLand, 0xF7B6CC, Colors.Green, Cast.Vezez, [Keys.Make("key with three teeth", Forms.Diamond, [46, 46, 46]), Keys.Make("key with one tooth", Forms.Diamond, [46]), Keys.Make("key with two teeth", Forms.Diamond, [46, 46])], 1,
            LS405_SoundKey.hi_3, LS405_SoundKey.look_3, LS405_SoundKey.fail_3, LS405_SoundKey.smile_3),
        (Backdrops.Mountainside.At(Daytime.Night), 0x8C86B8, Colors.Blue, Cast.Vovev, [Keys.Make("moon key", Forms.Ball, [54, 26], cut: 90), Keys.Make("upper moon key", Forms.Ball, [26, 54], cut: 90), Keys.Make("heart moon key", Forms.Heart, [54, 26], cut: 90)], 0,
            LS405_SoundKey.hi_4, LS405_SoundKey.look_4, LS405_SoundKey.fail_4, LS405_SoundKey.smile_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD98A));
        // The doors want to know of each finger.
        scene.Entry.multiTouchEnabled = true;
        foreach (var round in s_rounds)
            scene.Stage<LS405_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var wall = CastleWall.Draw((round.Keys.Length * DoorsApart) + 60, WallHeight, Color.Rgb(round.Stone));
                stage.Node.Picture(wall, new(DoorsAt, Ground + (WallHeight / 2)), WallHeight, order: 5);
                AddDoors(stage, round.Keys, round.AnswerIndex);
                stage.curtain = stage.Node.StageCurtain(color: round.Curtain);
                stage.hero = stage.Node.Figure(round.Hero, new(-570, -470), order: InFront);
                stage.cushion = stage.Node.Picture(Keys.Cushion(round.Curtain), s_key, Keys.CushionSize.Y, InFront).Node;
                stage.parts = TwoParts.Add(stage.Node, round.Keys[0], s_key, static (parent, half, i) => Keys.AddHalf(parent, half, i, InFront + 10));
                stage.parts.Node.LocalScale = new(KeySize);
                if (round.Hero == Cast.Vovev)
                    stage.reasons.Add(stage.choices[^1], LS405_SoundKey.heart_4);
                (stage.hi, stage.look, stage.fail, stage.smile) = (round.Hi, round.Look, round.Fail, round.Smile);
            });
    }

    private static void AddDoors(LS405_Stage stage, JoinedForm[] keys, int answerIndex)
    {
        var spots = Arrange.Row(keys.Length, DoorsApart);
        (spots[0], spots[answerIndex]) = (spots[answerIndex], spots[0]);
        foreach (var (i, key) in keys.Index())
        {
            var door = Doorway.AddDoor(stage.Node, spots[i] + new Vector2(DoorsAt, Ground), DoorHeight, Colors.Eight[(i + answerIndex + keys.Length) % Colors.Eight.Count], order: 10);
            var slot = door.Node.Picture(Keys.Plate(key), new(0, 205), Keys.PlateHeight, order: 1001).Node;
            door.Node.Area(new(220, 400), new(0, 200));
            stage.doors.Add(door.Node, (door, slot));
        }
        stage.choices = [.. stage.doors.Keys];
        stage.answers = [stage.choices[0]];
        stage.useShuffle = true;
    }
}

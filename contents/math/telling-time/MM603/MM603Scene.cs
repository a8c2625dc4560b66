namespace Tovana.Contents.Math.MM603;

/// <summary>The wall of a house, on which the child's clock hangs beside a window. Behind the window there is somebody else at every hour.</summary>
public sealed class MM603Scene : ClockScene
{
    private const float WindowSize = 0.82f, LedgeTop = -410;
    private const int WindowOrder = 22;

    private static readonly Vector2 s_window = new(424, 130);
    private static readonly MomentFrame s_frame = new(OpeningWindow.Inside, Rect.Around(Vector2.Zero, new(OpeningWindow.Width, OpeningWindow.Height)), 0.78f);

    protected override void Build()
    {
        var scene = new LectureScene<PlavoOpenWorldEntry, ShareData, StageBase>(Code);
        scene.Stage<MM603_Stage>(stage =>
        {
            stage.Node.Picture(s_wall, default, Backdrop.Height, order: -10);
            stage.clock = AddClock(stage.Node, new(-340, 0));
            stage.Node.Picture(s_ledge, new(0, LedgeTop - (s_ledge.Size.Y / 2)), order: 20);
            stage.sign = TimeSign.Add(stage.Node, new(424, LedgeTop + 95), order: 25);
            stage.window = stage.Node.Figure(OpeningWindow.Make(Color.Rgb(0x4FA3C7)), s_window, WindowSize, WindowOrder);
            stage.shine = stage.Node.Effect(Particles.Clear, order: 90);
            stage.scenes =
            [
                AtWindow(stage.Node, Cast.Bimo, MM603_SoundKey.kr_m_na_39_01, MM603_SoundKey.kr_m_bi_02_01),
                new(Behind(stage.Node, Backdrops.Room, new(420, -170), Naps), MM603_SoundKey.kr_m_na_40_01, MM603_SoundKey.kr_m_bi_03_01, MM603_SoundKey.Yawn),
                AtWindow(stage.Node, Cast.Vezo, MM603_SoundKey.kr_m_na_41_01, MM603_SoundKey.kr_m_mn_14_09),
                new(Behind(stage.Node, Backdrops.Meadow, new(0, -200), PlaysWithRabbit), MM603_SoundKey.kr_m_na_42_01, MM603_SoundKey.kr_m_mn_15_01, MM603_SoundKey.mm603_rabbit_3),
                AtWindow(stage.Node, Cast.Zerodavi, MM603_SoundKey.kr_m_na_43_01, MM603_SoundKey.kr_m_pp_02_02),
                new(Behind(stage.Node, Backdrops.Garden, new(0, -170), WatersFlowers), MM603_SoundKey.kr_m_na_44_01, MM603_SoundKey.kr_m_pp_03_03, MM603_SoundKey.mm603_water2),
                AtWindow(stage.Node, Cast.Vovev, MM603_SoundKey.kr_m_na_45_01, MM603_SoundKey.kr_m_pk_02_01),
                new(Behind(stage.Node, Backdrops.ToyRoom, new(80, -170), Repairs), MM603_SoundKey.kr_m_na_46_01, MM603_SoundKey.kr_m_pc_03_05, MM603_SoundKey.mm603_fix2),
                AtWindow(stage.Node, Cast.Dozo, MM603_SoundKey.kr_m_na_47_01, MM603_SoundKey.kr_m_py_02_03),
                new(Behind(stage.Node, Backdrops.Classroom, new(-60, -150), Writes), MM603_SoundKey.kr_m_na_48_01, MM603_SoundKey.kr_m_py_03_02, MM603_SoundKey.mm603_keyboard_1),
                new(Behind(stage.Node, Backdrops.Park, new(0, -170), HearsBird), MM603_SoundKey.kr_m_na_49_01, MM603_SoundKey.kr_m_pp_05_04, MM603_SoundKey.mm603_bird_2),
                new(Behind(stage.Node, Backdrops.Beach, new(0, -170), TakesPhoto), MM603_SoundKey.kr_m_na_50_01, MM603_SoundKey.kr_m_bi_04_02, MM603_SoundKey.mm603_camera_1, NoiseIsLast: true),
            ];
        });
    }

    private static Moment Behind(Node stage, Backdrop? place, Vector2 look, Action<Moment> tell)
    {
        var moment = Moment.Add(stage, s_window, s_frame, place, look, tell, WindowOrder - 1);
        moment.Node.LocalScale = new(WindowSize, WindowSize, 1);
        return moment;
    }

    /// <summary>Somebody who only looks out.</summary>
    private static HourScene AtWindow(Node stage, SkeletonData friend, string hour, string line) =>
        new(Behind(stage, null, default, moment => moment.Figure(friend, new(0, -350), 520 / friend.Bounds.Height, then: "greeting")), hour, line, "");

    private static void Naps(Moment moment) => moment.Figure(Cast.Bimo, new(540, -290), 1.1f, before: "sleep");

    private static void PlaysWithRabbit(Moment moment)
    {
        moment.Figure(Animals.Get("rabbit"), new(190, -400), then: "jump");
        moment.Figure(Cast.Vezo, new(-160, -420), 1.2f, then: "jump");
    }

    private static void WatersFlowers(Moment moment)
    {
        foreach (var (i, flower) in new[] { "tulip", "sunflower", "tulip" }.Index())
            moment.Thing(Pictures.Get(flower), new(60 + (i * 120), -420), 190);
        moment.Figure(Cast.Zerodavi, new(-190, -400), then: "hold").Hold(Things.WateringCan(), 110);
    }

    private static void Repairs(Moment moment)
    {
        moment.Thing(Things.Box(), new(230, -420), 230);
        moment.Figure(Cast.Vezez, new(-30, -400), then: "hammer").Hold(Pictures.Get("hammer"), 130);
    }

    private static void Writes(Moment moment)
    {
        moment.Figure(Cast.Dozo, new(-60, -300), then: "touch");
        moment.Thing(Things.Table(), new(-60, -440), 270);
        moment.Thing(s_laptop, new(-60, -235), 150);
    }

    private static void HearsBird(Moment moment)
    {
        moment.Figure(Cast.Zerodavi, new(-150, -400), then: "smile");
        moment.Figure(Animals.Get("bird"), new(180, -400), then: "talk");
    }

    private static void TakesPhoto(Moment moment)
    {
        moment.Figure(Cast.Bimo, new(-150, -400), before: "hold", then: "correct").Hold(Pictures.Get("camera"), 110);
        moment.Figure(Animals.Get("turtle"), new(190, -400), then: "clear");
    }

    /// <summary>Seen from behind: whoever writes sits before its screen.</summary>
    private static readonly Picture s_laptop = Picture.Draw("laptop from behind", 220, 150, static p =>
    {
        p.Fill(Craft.Box(0, 8, 190, 130, 14), Color.Rgb(0x8E99B3));
        p.Fill(Craft.Box(0, 8, 170, 110, 8), Color.Rgb(0xA9B3CA));
        p.Fill(Shape.Circle(new(0, 14), 17), Color.White.WithAlpha(0.8f));
        p.Fill(Craft.Box(0, -66, 214, 16, 7), Color.Rgb(0x6F7A96));
    });

    private static readonly Picture s_wall = Picture.Draw("wall with a clock", Backdrop.Width, Backdrop.Height, static p =>
    {
        var plaster = Color.Rgb(0xFFE9C9);
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), plaster);
        for (var y = -500; y <= 520; y += 68)
            for (var x = -1180 + (y / 68 % 2 * 70); x < 1200; x += 420)
                p.Fill(Craft.Box(x + (y * 7 % 190), y, 110, 40, 12), plaster.Darker(0.045f));
    });

    private static readonly Picture s_ledge = Picture.Draw("ledge", Backdrop.Width, 150, static p =>
    {
        p.Fill(Craft.Box(0, -20, Backdrop.Width, 120), Color.Rgb(0xB9785A));
        for (var x = -1170; x < 1200; x += 130)
            p.Fill(Craft.Box(x, -24, 8, 90, 3), Color.Rgb(0xA2654A));
        p.Solid(Craft.Box(0, 56, Backdrop.Width, 38), Color.Rgb(0xD99B78), 10);
    });
}

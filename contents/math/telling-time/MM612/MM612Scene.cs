namespace Tovana.Contents.Math.MM612;

/// <summary>Six photos of Ziri's day, taken at times with minutes. They lie on a picnic blanket.</summary>
public sealed class MM612Scene : PhotoScene
{
    private static readonly Photo[] s_photos =
    [
        new(At(13, 20), At(6, 40), Backdrops.Bathroom, new(330, -150), BrushesTeeth, MM612_SoundKey.kr_mm612_na_02, MM612_SoundKey.kr_mm612_na_08, MM612_SoundKey.Brushing, MM612_SoundKey.Teeth, MM612_SoundKey.kr_mm612_na_01),
        new(At(15, 50), At(7, 20), Backdrops.Garden, new(0, -170), HasSnack, MM612_SoundKey.kr_mm612_na_03, MM612_SoundKey.kr_mm612_na_09, MM612_SoundKey.Eating, MM612_SoundKey.Snack),
        new(At(17, 10), At(8, 40), Backdrops.Playground, new(-60, -190), PlaysFootball, MM612_SoundKey.kr_mm612_na_04, MM612_SoundKey.kr_mm612_na_10, MM612_SoundKey.Kick, MM612_SoundKey.Football),
        new(At(18, 30), At(10, 50), Backdrops.Kitchen.At(Daytime.Evening), new(-220, -150), HasDinner, MM612_SoundKey.kr_mm612_na_05, MM612_SoundKey.kr_mm612_na_11, MM612_SoundKey.Eating, MM612_SoundKey.Dinner),
        new(At(20, 40), At(4, 20), Backdrops.Bathroom.At(Daytime.Night), new(-80, -150), HasBath, MM612_SoundKey.kr_mm612_na_06, MM612_SoundKey.kr_mm612_na_12, MM612_SoundKey.Splash, MM612_SoundKey.Bath),
        new(At(21, 20), At(5, 40), Backdrops.Bedroom.At(Daytime.Night), new(-140, -130), FallsAsleep, MM612_SoundKey.kr_mm612_na_07, MM612_SoundKey.kr_mm612_na_13, MM612_SoundKey.Snore, MM612_SoundKey.Night),
    ];

    protected override IReadOnlyList<Photo> Photos => s_photos;

    protected override int Step => 30;

    protected override int Bursts => 8;

    protected override string Hint => MM612_SoundKey.Hint;

    protected override void AddTable(Node stage) => stage.Picture(s_blanket, default, Backdrop.Height, order: -10);

    private static int At(int hour, int minute) => (hour * TurningClock.Hour) + minute;

    private static void BrushesTeeth(Moment moment) =>
        moment.Figure(Cast.Ziri, new(330, -400), 1.2f, then: "brush").Hold(Pictures.Get("toothbrush"), 120);

    private static void HasSnack(Moment moment)
    {
        moment.Figure(Cast.Komi, new(-190, -300), then: "eat");
        moment.Figure(Cast.Ziri, new(170, -300), then: "eat");
        Serve(moment, 0, "watermelon", "cookie", "watermelon");
    }

    private static void PlaysFootball(Moment moment)
    {
        moment.Figure(Cast.Vuda, new(290, -400), then: "clear");
        moment.Figure(Cast.Ziri, new(-330, -400), then: "kick");
        var ball = moment.Thing(Pictures.Get("soccer ball"), new(-200, -425), 90).Node;
        moment.Then(() => ball.JumpTo(ball.Position + new Vector3(230, 0, 0), 150, 1));
    }

    private static void HasDinner(Moment moment)
    {
        moment.Figure(Cast.Zoder, new(-420, -300), then: "eat");
        moment.Figure(Cast.Ziri, new(-30, -300), then: "eat");
        Serve(moment, -220, "spaghetti", "pot of food", "spaghetti");
    }

    private static void HasBath(Moment moment)
    {
        moment.Figure(Guests.Get("mother"), new(262, -400), then: "clear");
        moment.Figure(Cast.Ziri, new(-150, -360), 1.1f, then: "clear");
        moment.Thing(Pictures.Get("bathtub"), new(-80, -470), 420);
        var duck = moment.Thing(Pictures.Get("bath duck"), new(-185, -235), 110).Node;
        moment.Then(() => duck.PunchTurn(20, 2));
    }

    private static void FallsAsleep(Moment moment)
    {
        var bed = moment.Bed(new(-40, -380), Colors.Purple, 1.05f);
        bed.Tuck(Cast.Ziri);
        bed.Wake();
        moment.Then(bed.Sleep);
    }

    private static readonly Picture s_blanket = Picture.Draw("picnic blanket", Backdrop.Width, Backdrop.Height, static p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Color.Rgb(0xFFF7EA));
        for (var x = -1140; x <= 1140; x += 240)
            p.Fill(Craft.Box(x, 0, 120, Backdrop.Height), Color.Rgb(0x8CC9A1, 0.45f));
        for (var y = -480; y <= 480; y += 240)
            p.Fill(Craft.Box(0, y, Backdrop.Width, 120), Color.Rgb(0x8CC9A1, 0.45f));
    });
}

namespace Tovana.Contents.Math.MM605;

/// <summary>A day with Veziz, in eight photos that lie on a table beside the child's own clock.</summary>
public sealed class MM605Scene : PhotoScene
{
    private static readonly Photo[] s_photos =
    [
        new(7 * TurningClock.Hour, 4 * TurningClock.Hour, Backdrops.Bedroom, new(90, -150), WakesUp, MM605_SoundKey.kr_mm605_na_01_b, MM605_SoundKey.kr_mm605_na_09_b, MM605_SoundKey.mm603_alarm_4, MM605_SoundKey.Morning),
        new(8 * TurningClock.Hour, 5 * TurningClock.Hour, Backdrops.Kitchen, new(-120, -160), HasBreakfast, MM605_SoundKey.kr_mm605_na_02_b, MM605_SoundKey.kr_mm605_na_10_b, MM605_SoundKey.Eating, MM605_SoundKey.Breakfast),
        new(9 * TurningClock.Hour, 6 * TurningClock.Hour, Backdrops.BusStop, new(40, -230), CatchesBus, MM605_SoundKey.kr_mm605_na_03_b, MM605_SoundKey.kr_mm605_na_11_b, MM605_SoundKey.mm605_busstop_1, MM605_SoundKey.Bus),
        new(10 * TurningClock.Hour, 7 * TurningClock.Hour, Backdrops.ToyRoom, new(-20, -210), PlaysCars, MM605_SoundKey.kr_mm605_na_04_b, MM605_SoundKey.kr_mm605_na_12_b, MM605_SoundKey.mm605_toycar_2, MM605_SoundKey.Cars),
        new(13 * TurningClock.Hour, 6 * TurningClock.Hour, Backdrops.Classroom, new(60, -160), HasLunch, MM605_SoundKey.kr_mm605_na_05_b, MM605_SoundKey.kr_mm605_na_13_b, MM605_SoundKey.Eating, MM605_SoundKey.Lunch),
        new(14 * TurningClock.Hour, 7 * TurningClock.Hour, Backdrops.ToyRoom, new(250, -170), Reads, MM605_SoundKey.kr_mm605_na_06_b, MM605_SoundKey.kr_mm605_na_14_b, MM605_SoundKey.mm605_book_1, MM605_SoundKey.Book),
        new(15 * TurningClock.Hour, 8 * TurningClock.Hour, Backdrops.Street, new(0, -230), RidesHome, MM605_SoundKey.kr_mm605_na_07_b, MM605_SoundKey.kr_mm605_na_15_b, MM605_SoundKey.mm605_busstop_1, MM605_SoundKey.Home),
        new(18 * TurningClock.Hour, 9 * TurningClock.Hour, Backdrops.Kitchen.At(Daytime.Evening), new(-120, -160), HasDinner, MM605_SoundKey.kr_mm605_na_08_b, MM605_SoundKey.kr_mm605_na_16_b, MM605_SoundKey.Eating, MM605_SoundKey.Dinner),
    ];

    protected override IReadOnlyList<Photo> Photos => s_photos;

    protected override int Step => TurningClock.Hour;

    protected override string Hint => MM605_SoundKey.kr_mm605_na_17_b;

    protected override void AddTable(Node stage) => Backdrops.Table.AddTo(stage);

    private static void WakesUp(Moment moment)
    {
        var bed = moment.Bed(new(60, -360), Colors.Green);
        bed.Tuck(Cast.Veziz);
        moment.Thing(s_bedsideTable, new(470, -346), s_bedsideTable.Size.Y);
        var alarm = moment.Thing(Things.AlarmClock(7), new(470, -76), 130).Node;
        moment.Then(() => bed.Wake("greeting"));
        moment.Then(() => alarm.ShakeTurn(15, 1));
    }

    private static void HasBreakfast(Moment moment)
    {
        moment.Figure(Cast.Veziz, new(-120, -300), then: "eat");
        Serve(moment, -120, "pancakes", "glass of milk", "banana");
    }

    private static void CatchesBus(Moment moment)
    {
        moment.Figure(Cast.Veziz, new(380, -320), then: "greeting");
        var bus = moment.Figure(Vehicles.Get("bus"), new(-1500, -470), 1.1f, "move");
        moment.Then(() => bus.Node.MoveLocalXTo(-130, 2).OnComplete(() => bus.State.Set(0, "idle", loop: true)));
    }

    private static void PlaysCars(Moment moment)
    {
        moment.Figure(Cast.Komi, new(-300, -330), before: "sit", then: "clear");
        moment.Figure(Cast.Veziz, new(270, -330), before: "sit", then: "clear");
        foreach (var (name, x, y, way) in new[] { ("car", -230, -400, 440), ("racing car", 210, -480, -440) })
        {
            var car = moment.Thing(Pictures.Get(name), new(x, y), 130);
            car.FlipX = way > 0;
            moment.Then(() => car.Node.MoveLocalXTo(x + way, 1.6f));
        }
    }

    private static void HasLunch(Moment moment)
    {
        moment.Figure(Cast.Komi, new(-220, -300), then: "eat");
        moment.Figure(Cast.Vovev, new(340, -300), then: "eat");
        moment.Figure(Cast.Veziz, new(60, -300), then: "eat");
        Serve(moment, 60, "spaghetti", "steaming bowl", "spaghetti");
    }

    private static void Reads(Moment moment)
    {
        var reader = moment.Figure(Cast.Veziz, new(430, -330), before: "sit", then: "surprise");
        reader.Hold(Pictures.Get("open book"), 150);
        moment.Figure(Cast.Komi, new(90, -330), before: "sit", then: "surprise");
    }

    private static void RidesHome(Moment moment)
    {
        moment.Figure(Cast.Komi, new(370, -320), then: "greeting");
        var bus = moment.Figure(Vehicles.Get("bus"), new(-160, -480), 1.25f);
        bus.Seat(Cast.Veziz);
        moment.Then(() => bus.State.Set(0, "move", loop: true));
        moment.Then(() => bus.Node.MoveLocalXTo(2000, 5).Ease(Ease.InQuad));
    }

    private static void HasDinner(Moment moment)
    {
        moment.Figure(Cast.Rudov, new(-300, -300), then: "eat");
        moment.Figure(Cast.Veziz, new(80, -300), then: "eat");
        Serve(moment, -120, "pot of food", "bread", "cheese");
    }

    private static readonly Picture s_bedsideTable = Picture.Draw("bedside table", 200, 270, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * 70, -118, 20, 30, 6), Colors.Wood.Darker(0.2f), 4);
        p.Solid(Craft.Box(0, 4, 172, 226, 14), Colors.Wood, 8);
        foreach (var y in new[] { 54, -48 })
        {
            p.Fill(Craft.Box(0, y, 140, 84, 10), Colors.Wood.Sunny(0.4f));
            p.Fill(Shape.Circle(new(0, y), 9), Colors.Wood.Darker(0.3f));
        }
        p.Solid(Craft.Box(0, 121, 196, 26, 10), Colors.Wood.Sunny(0.2f), 6);
    });
}

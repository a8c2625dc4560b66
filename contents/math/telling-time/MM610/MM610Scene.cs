namespace Tovana.Contents.Math.MM610;

/// <summary>Vovev and Dozo spend a day at the fair, and the next morning, too. Something nice happens there at eight times, whole and half.</summary>
public sealed class MM610Scene : ClockScene
{
    private static readonly Round[] s_rounds =
    [
        new(16, false, "soft ice cream", MM610_SoundKey.kr_mm610_pk_04_1, MM610_SoundKey.To4, MM610_SoundKey.Is4, MM610_SoundKey.IceCream),
        new(16, true, "balloon", MM610_SoundKey.Balloons, MM610_SoundKey.To430, MM610_SoundKey.Is430, MM610_SoundKey.BigBalloon),
        new(19, false, "popcorn", MM610_SoundKey.kr_mm610_pk_07_1, MM610_SoundKey.To7, MM610_SoundKey.Is7, MM610_SoundKey.Popcorn),
        new(19, true, "teddy bear", MM610_SoundKey.Teddies, MM610_SoundKey.To730, MM610_SoundKey.Is730, MM610_SoundKey.Teddy),
        new(20, false, "lollipop", MM610_SoundKey.kr_mm610_pk_08_1, MM610_SoundKey.To8, MM610_SoundKey.Is8, MM610_SoundKey.Lollipop),
        new(20, true, "pretzel", MM610_SoundKey.Pretzels, MM610_SoundKey.To830, MM610_SoundKey.Is830, MM610_SoundKey.Pretzel),
        new(11, false, "doughnut", MM610_SoundKey.kr_mm610_pk_11_1, MM610_SoundKey.To11, MM610_SoundKey.Is11, MM610_SoundKey.Doughnut),
        new(11, true, "crown", MM610_SoundKey.Crowns, MM610_SoundKey.To1130, MM610_SoundKey.Is1130, MM610_SoundKey.Crown),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFC9A3));
        foreach (var round in s_rounds)
            scene.Stage<MM610_Stage>(stage =>
            {
                stage.walk = ClockWalk.Add(stage.Node, Backdrops.AmusementPark.In(Season.Autumn), OwnClock.Load(), Cast.Vovev, Cast.Dozo);
                (stage.clock, stage.sign) = (stage.walk.Clock, stage.walk.Sign);
                (stage.clock.step, stage.clock.callsApart) = (TurningClock.Hour / 2, 1);
                (stage.time, stage.treat, stage.showsTime) = (round.Time, Pictures.Get(round.Treat), true);
                (stage.wish, stage.task, stage.arrival, stage.cheer, stage.hint) = (round.Wish, round.Task, round.Arrival, round.Cheer, round.IsHalf ? MM610_SoundKey.kr_mm610_na_04 : MM610_SoundKey.HourHint);
                stage.party = stage.Node.Effect(Particles.Clear, order: 90);
            });
    }

    private sealed record Round(int Hour, bool IsHalf, string Treat, string Wish, string Task, string Arrival, string Cheer)
    {
        public int Time => (Hour * TurningClock.Hour) + (IsHalf ? TurningClock.Hour / 2 : 0);
    }
}

namespace Tovana.Contents.Math.MM604;

/// <summary>Zerodavi wants to know what time it is: for breakfast, for school, for an ice cream.</summary>
public sealed class MM604Scene : SpokenHourScene
{
    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD9CDF7));
        (int Hour, int[] Hours, Backdrop Place, string Treat, string Ask, string Answer)[] rounds =
        [
            (7, [3, 7, 12], Backdrops.Bedroom, "croissant", MM604_SoundKey.kr_m_pp_06_01, MM604_SoundKey.Breakfast),
            (1, [1, 4, 8], Backdrops.Kitchen, "pizza", MM604_SoundKey.AskLunch, MM604_SoundKey.Lunch),
            (11, [3, 7, 11], Backdrops.Garden.In(Season.Spring), "bouquet", MM604_SoundKey.AskFlowers, MM604_SoundKey.Flowers),
            (5, [5, 1, 10], Backdrops.Playground.In(Season.Autumn), "soccer ball", MM604_SoundKey.AskFootball, MM604_SoundKey.Football),
            (9, [6, 9, 1], Backdrops.Classroom, "open book", MM604_SoundKey.AskSchool, MM604_SoundKey.School),
            (3, [7, 12, 3], Backdrops.Beach, "soft ice cream", MM604_SoundKey.AskIceCream, MM604_SoundKey.IceCream),
            (6, [11, 12, 6], Backdrops.Bathroom, "bath duck", MM604_SoundKey.AskBath, MM604_SoundKey.Bath),
            (10, [10, 11, 12], Backdrops.Bedroom.At(Daytime.Night), "teddy bear", MM604_SoundKey.AskBed, MM604_SoundKey.Bed),
        ];
        foreach (var (i, (hour, hours, place, treat, ask, answer)) in rounds.Index())
        {
            var time = hour * TurningClock.Hour;
            Add<MM604_Stage>(scene, new(time, time, hours, place, Cast.Zerodavi, ask, answer), stage =>
                (stage.treat, stage.next) = (Pictures.Get(treat), rounds[(i + 1) % rounds.Length].Hour * TurningClock.Hour));
        }
    }
}

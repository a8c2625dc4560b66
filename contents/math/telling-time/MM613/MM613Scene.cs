namespace Tovana.Contents.Math.MM613;

/// <summary>Friends wait for their trains, which leave at times with minutes.</summary>
public sealed class MM613Scene : SpokenHourScene
{
    private const float Rails = -226, OutOfSight = -1700, TrainSize = 0.8f, CarsApart = 530;

    /// <summary>The clock begins so many minutes earlier.</summary>
    private const int Before = 10;

    /// <summary>For one minute past the hour: the later it is, the faster the clock runs.</summary>
    private const float SecondsToRun = 20;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3D0));
        var station = Backdrops.RailwayStation;
        Add(scene, At(3, 10), [3, 7, 12], station, Cast.Ziri, "train", MM613_SoundKey.kr_mm613_na_04, MM613_SoundKey.kr_mm613_na_11);
        Add(scene, At(11, 30), [9, 11, 3], station.In(Season.Autumn), Cast.Komi, "blue train", MM613_SoundKey.kr_mm613_na_05, MM613_SoundKey.kr_mm613_na_12);
        Add(scene, At(1, 20), [9, 1, 2], station.In(Season.Spring), Cast.Vuda, "train", MM613_SoundKey.kr_mm613_na_06, MM613_SoundKey.kr_mm613_na_13);
        Add(scene, At(9, 40), [10, 3, 9], station.In(Season.Winter), Cast.Rudov, "blue train", MM613_SoundKey.kr_mm613_na_07, MM613_SoundKey.kr_mm613_na_14);
        Add(scene, At(6, 50), [6, 7, 12], station.At(Daytime.Evening), Cast.Zoder, "train", MM613_SoundKey.kr_mm613_na_08, MM613_SoundKey.kr_mm613_na_15);
        Add(scene, At(10, 30), [10, 11, 3], station, Cast.Veziz, "blue train", MM613_SoundKey.kr_mm613_na_09, MM613_SoundKey.kr_mm613_na_16);
        Add(scene, At(4, 10), [2, 12, 4], station.In(Season.Autumn), Cast.Dodu, "train", MM613_SoundKey.kr_mm613_na_10, MM613_SoundKey.kr_mm613_na_17);
    }

    private static int At(int hour, int minute) => (hour * TurningClock.Hour) + minute;

    private static void Add(LectureScene<BasicEntry, ShareData, StageBase> scene, int time, int[] hours, Backdrop place, SkeletonData friend, string train, string ask, string answer) =>
        Add<MM613_Stage>(scene, new(time, time - Before, hours, place, friend, ask, answer), stage =>
        {
            stage.clock.ShowMinutes();
            stage.runSeconds = SecondsToRun / (time % TurningClock.Hour);
            stage.friend.Hold(Pictures.Get("luggage"), 130);
            stage.engine = stage.Node.Figure(Vehicles.Get(train), new(OutOfSight, Rails), TrainSize, order: 5);
            stage.engine.Seat(Guests.Get("father"));
            stage.wagon = stage.engine.Node.Figure(Vehicles.Get("wagon"), new(-CarsApart, 0), TrainSize, order: 5);
        });
}

namespace Tovana.Contents.Logic.LM405;

/// <summary>Five roads, and on each a car that is soon gone. At first cars differ in colour and driver, later only in one of them.</summary>
public sealed class LM405Scene : Lecture
{
    private const float Lane = -400, ParkedAt = -505, ParkedSize = 0.66f, Parking = 1290, FriendHeight = 430;

    private static readonly Vector2 s_friend = new(-590, -195), s_bubble = new(-500, 355);

    private static SkeletonData Bear => Cast.Rudov;
    private static SkeletonData Cat => Cast.Komi;
    private static SkeletonData Chick => Cast.Vezo;

    /// <summary>The first car is the one that is here.</summary>
    private static (Backdrop Where, SkeletonData Friend, (LM405_Car Car, string Reply)[] Cars, string Look, string Question, string Told)[] Rounds =>
    [
        (Backdrops.RaceTrack, Guests.Get("girl"), [Car(Colors.Red, Cast.Dozo), Car(Colors.Blue, Cast.Vezez, LM405_SoundKey.blue0), Car(Colors.Yellow, Cast.Vovev, LM405_SoundKey.yellow0)],
            LM405_SoundKey.look0, LM405_SoundKey.question0, LM405_SoundKey.told0),
        (Backdrops.Street.In(Season.Spring), Guests.Get("father"), [Car(Colors.Green, Cast.Dodu), Car(Colors.Orange, Bear, LM405_SoundKey.orange1), Car(Colors.Purple, Cast.Vuda, LM405_SoundKey.purple1)],
            LM405_SoundKey.look1, LM405_SoundKey.question1, LM405_SoundKey.told1),
        (Backdrops.Road.In(Season.Autumn), Guests.Get("grandmother"), [Car(Colors.Blue, Bear), Car(Colors.Green, Bear, LM405_SoundKey.green2), Car(Colors.Red, Bear, LM405_SoundKey.red2)],
            LM405_SoundKey.look2, LM405_SoundKey.question2, LM405_SoundKey.told2),
        (Backdrops.Beach.WithRoad, Guests.Get("boy"), [Car(Colors.Pink, Cast.Veziz), Car(Colors.Pink, Chick, LM405_SoundKey.chick3), Car(Colors.Pink, Cast.Vovev, LM405_SoundKey.rabbit3)],
            LM405_SoundKey.look3, LM405_SoundKey.question3, LM405_SoundKey.told3),
        (Backdrops.SnowField.At(Daytime.Night).WithRoad, Bear,
            [Car(Colors.Yellow, Cat), Car(Colors.Blue, Cat, LM405_SoundKey.colour4), Car(Colors.Yellow, Chick, LM405_SoundKey.driver4), Car(Colors.Blue, Chick, LM405_SoundKey.both4)],
            LM405_SoundKey.look4, LM405_SoundKey.question4, LM405_SoundKey.told4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x7E8AA8));
        foreach (var round in Rounds)
            scene.Stage<LM405_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.friend = stage.Node.Figure(round.Friend, s_friend, height: FriendHeight, order: 10);
                stage.questionBubble = stage.Node.Picture(s_question, s_bubble, 200, order: 50).Node;
                stage.carObj = stage.Node.Ride(OpenVehicles.LongCar(1, round.Cars[0].Car.Paint), new(0, Lane), order: 20);
                stage.carObj.Seat(round.Cars[0].Car.Driver, 0);
                foreach (var ((car, reply), place) in round.Cars.Zip(Arrange.Row(round.Cars.Length, Parking / round.Cars.Length)))
                    stage.Offer(car.AddTo(stage.Node, new(place.X + 60, ParkedAt), ParkedSize, order: 60), reply);
                stage.answerIndexList = [0];
                (stage.look, stage.question, stage.told) = (round.Look, round.Question, round.Told);
                // The girl at the race track counts by herself.
                stage.start = round.Look == LM405_SoundKey.look0 ? "" : LM405_SoundKey.start;
            });
    }

    private static readonly Picture s_question = Things.Numeral("?", Colors.Purple).InBubble();

    private static (LM405_Car Car, string Reply) Car(Color paint, SkeletonData driver, string reply = "") => (new(paint, driver), reply);
}

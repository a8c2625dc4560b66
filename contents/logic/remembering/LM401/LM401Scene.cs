namespace Tovana.Contents.Logic.LM401;

/// <summary>A lift that goes up from floor to floor, and somebody gets in on each. Other lectures have other passengers.</summary>
public class LM401Scene : Lecture
{
    private const float LiftHeight = 660, PassengerHeight = 470, CardsAt = -405;

    private static readonly Vector2 s_lift = new(0, -250);

    private static readonly LM401_Passenger s_bimo = new(Cast.Bimo, LM401_SoundKey.bimo_greet, LM401_SoundKey.bimo_told, LM401_SoundKey.bimo_fail);
    private static readonly LM401_Passenger s_vezez = new(Cast.Vezez, LM401_SoundKey.vezez_greet, LM401_SoundKey.vezez_told, LM401_SoundKey.vezez_fail);
    private static readonly LM401_Passenger s_dozo = new(Cast.Dozo, LM401_SoundKey.dozo_greet, LM401_SoundKey.dozo_told, LM401_SoundKey.dozo_fail);
    private static readonly LM401_Passenger s_rudov = new(Cast.Rudov, LM401_SoundKey.rudov_greet, LM401_SoundKey.rudov_told, LM401_SoundKey.rudov_fail);

    /// <summary>The first one takes the lift; all are offered.</summary>
    protected virtual IReadOnlyList<(Backdrop Where, Color Lift, string Look, LM401_Passenger[] Passengers)> Floors =>
    [
        (Backdrops.DressingRoom, Colors.Blue, LM401_SoundKey.narr_0, [s_bimo, s_dozo]),
        (Backdrops.Bedroom, Colors.Green, LM401_SoundKey.narr_0_1, [s_vezez, s_bimo, s_rudov]),
        (Backdrops.ToyRoom, Colors.Orange, LM401_SoundKey.narr_0_2, [s_dozo, s_vezez, s_rudov]),
        (Backdrops.Space, Colors.Purple, LM401_SoundKey.narr_0_3, [s_rudov, s_bimo, s_vezez, s_dozo]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x9AA9C4));
        foreach (var (i, floor) in Floors.Index())
            scene.Stage<LM401_Stage>(stage =>
            {
                var passenger = floor.Passengers[0];
                floor.Where.AddTo(stage.Node);
                stage.door = Doorway.AddLift(stage.Node, s_lift, LiftHeight, $"{i + 1}", floor.Lift, order: 10);
                stage.threshold = s_lift - new Vector2(0, 45);
                stage.currentSpineAnim = stage.Node.Figure(passenger.Who, new(-330, -560), height: PassengerHeight, order: 20);
                stage.OfferFriends(new(0, CardsAt), answers: [0], [.. floor.Passengers.Select(static other => (other.Who, other.Fail))]);
                (stage.look, stage.greet, stage.told, stage.question) = (floor.Look, passenger.Greet, passenger.Told, LM401_SoundKey.narr_1);
            });
    }
}

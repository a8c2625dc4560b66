namespace Tovana.Contents.Math.MN509;

/// <summary>Two lines of little monsters wait at the fair, up to five in each. First the longer one may ride, then the shorter one.</summary>
public class MN509Scene : Lecture
{
    private const float SlideX = 1300, SlideSize = 0.7f, UpperGround = -225;

    /// <summary>How many stand in the two lines, whichever is the upper one, whether the longer one is asked for, and what is said.</summary>
    protected sealed record Queue(int One, int Other, bool IsMore, string Question, string Result);

    protected virtual IReadOnlyList<Queue> Queues => field ??=
    [
        new(4, 2, true, MN509_SoundKey.kr_m_2na_31_01, MN509_SoundKey.kr_m_na_258_1),
        new(1, 3, true, MN509_SoundKey.kr_m_na_166_01, MN509_SoundKey.kr_m_na_259_1),
        new(5, 4, true, MN509_SoundKey.LastBalloon, MN509_SoundKey.kr_m_na_260_1),
        new(3, 5, false, MN509_SoundKey.kr_m_na_192, MN509_SoundKey.kr_m_na_261_1),
        new(4, 2, false, MN509_SoundKey.ShipIsBack, MN509_SoundKey.kr_m_na_262_1),
        new(4, 5, false, MN509_SoundKey.LastShip, MN509_SoundKey.kr_m_na_263_1),
    ];

    protected virtual Backdrop Where => Backdrops.AmusementPark;

    /// <summary>The ride of a round, for so many.</summary>
    protected virtual Attraction Ride(Node stage, int round, int seats, Vector2 at) => round < 3
        ? Attraction.Balloon(stage, seats, at - new Vector2(0, 460), Colors.Eight[round + 3], MN509_SoundKey.mn509_12_hotairballoon)
        : Attraction.Of(stage.SwingBoat(System.Math.Max(seats, 4), at, order: 20), 2, MN509_SoundKey.mn509_13_biking);

    /// <summary>Where that ride stands.</summary>
    protected virtual float RideX(int round) => 2500;

    protected override void Build()
    {
        var scene = GameScene.Begin<MN509_Manager>(Code, Color.Rgb(0xFFD3E2));
        scene.Share.LetDayPass(Where.AddTo(scene.Share.World).Follow());
        foreach (var (i, queue) in Queues.Index())
            scene.Stage<MN509_Stage>(stage =>
            {
                (stage.isUpCount, stage.question, stage.result) = (queue.IsMore, queue.Question, queue.Result);
                stage.comeBefore = Queues.Take(i).Sum(static queue => queue.One + queue.Other);
                var (monsters, lengths) = (Game.Current.Random.Shuffle(Monsters.All), Game.Current.Random.Shuffle([queue.One, queue.Other]));
                stage.up = MN509_Line.Add(stage.Node, monsters[..lengths[0]], UpperGround, SignColor(i), order: 50);
                stage.down = MN509_Line.Add(stage.Node, monsters[^lengths[1]..], -485, SignColor(i + 2), order: 80);
                stage.slide = stage.Node.Slide(new(Colors.Eight[i]), new(SlideX, UpperGround), order: 60);
                stage.slide.Node.LocalScale = new(SlideSize);
                stage.rideAt = new(RideX(i), 0, 0);
                var winners = queue.IsMore ? lengths.Max() : lengths.Min();
                stage.ride = Ride(stage.Node, i, winners, new(RideX(i), 0));
                stage.goodEffect = stage.Node.Effect(Particles.Confetti, order: 90);
            });
    }

    /// <summary>Pale, so that one can read what stands on it.</summary>
    private static Color SignColor(int number) => Colors.Eight[number].Lighter(0.5f);
}

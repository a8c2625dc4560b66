namespace Tovana.Contents.Math.MN473;

/// <summary>Three rides of the fair on which friends sit two by two.</summary>
public sealed class MN473Scene : Lecture
{
    private const float FriendHeight = 165, QueueApart = 215, Ground = -500;

    /// <summary>Each queue begins where nobody gets in by a single step.</summary>
    private static readonly (int Pairs, float Queue, Func<Node, FairRide> Ride, Backdrop Where, string[] Friends, string Closing, string[] Opening)[] s_rides =
    [
        (3, -150, static stage => stage.Carousel(3, new(150, 40), 2, order: 8), Backdrops.AmusementPark.In(Season.Spring), ["girl", "monkey", "robot", "frog", "princess", "tiger"], MN473_SoundKey.kr_mn473_na3_05_01, [MN473_SoundKey.kr_mn473_na3_01, MN473_SoundKey.kr_mn473_na3_02]),
        (5, 130, static stage => stage.RollerCoaster(10, new(0, 120), 2, order: 8), Backdrops.AmusementPark.In(Season.Autumn).At(Daytime.Evening), ["boy", "koala", "witch", "cat", "pig", "alien", "child", "raccoon", "lion", "mouse"], MN473_SoundKey.kr_mn473_na3_07_03, [MN473_SoundKey.kr_mn473_na3_06]),
        (7, -150, static stage => stage.BigWheel(7, new(250, 40), 2, order: 8), Backdrops.Park.In(Season.Winter).At(Daytime.Night), ["snowman", "polar bear", "fairy", "bear", "dog", "ghost", "grandmother", "grandfather", "cow", "rabbit", "wolf", "hamster", "mother", "father"], MN473_SoundKey.kr_mn473_na3_08_03, [MN473_SoundKey.kr_mn473_na3_06_03]),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 7).Select(static pairs => pairs * 2);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF7C6D9));
        foreach (var round in s_rides)
            scene.Stage<MN473_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.opening, stage.closing) = (round.Opening, round.Closing);
                stage.rollerCoaster = round.Ride(stage.Node);
                stage.movesOn = stage.rollerCoaster is BigWheel;
                // Two gondolas are equally low.
                if (stage.movesOn)
                    stage.rollerCoaster.Turns = 0.5f / round.Pairs;
                stage.colliders = [.. stage.rollerCoaster.Cars.Select(Car)];
                var card = Things.Card("", Color.White, 210, 200);
                stage.signs = stage.Node.Picture(card, new(-580, 250), order: 30).Node.Words("", new(0, 4), 140, Color.Rgb(0xE8503A), order: 31);
                stage.characters = [.. Enumerable.Range(0, round.Pairs).Select(i => Pair(stage.Node, round.Friends[i * 2], round.Friends[(i * 2) + 1], round.Queue - (i * QueueApart), i))];
            });
    }

    /// <summary>What is dropped anywhere on a car gets in.</summary>
    private static DropPlace Car(Ride car)
    {
        var (left, right) = (car.Node.ToLocal(car.Seats[0].Position), car.Node.ToLocal(car.Seats[^1].Position));
        // A saucer reaches as far as the queue, and is no seat.
        var inside = new Node("inside", car.Node);
        inside.Area(new(MathF.Abs(right.X - left.X) + 150, 250), new((left.X + right.X) / 2, left.Y + 60));
        return inside.Add<DropPlace>(static place => place.Spot = null);
    }

    /// <summary>Two friends who hold hands.</summary>
    private static LoosePiece Pair(Node stage, string left, string right, float x, int i)
    {
        var pair = new Node($"{left} and {right}", stage) { LocalPosition = new(x, Ground, 0) };
        pair.Area(new(200, 190), new(0, 85));
        foreach (var (side, name) in new[] { (-1, left), (1, right) })
        {
            var friend = Guests.Get(name);
            pair.Figure(friend, new(side * 46, 0), height: FriendHeight, order: 60 - (i * 2) + side);
        }
        return pair.Add<LoosePiece>();
    }
}

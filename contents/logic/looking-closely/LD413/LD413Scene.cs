using Tovana.Contents.Logic.LD413.Scripts;

namespace Tovana.Contents.Logic.LD413;

/// <summary>A fishing trip from the morning into the night, with four friends who all want other fish.</summary>
public sealed class LD413Scene : Lecture
{
    private const float FishSize = 185;
    private const int BoatOrder = 30, FishOrder = 20, RopeOrder = 40;

    private static readonly Vector2 s_boat = new(-430, 95), s_bubble = new(210, 315), s_rest = new(0, -250);
    private static readonly Rect s_water = new(-560, -330, 1120, 330);

    /// <summary>Where the fish are at first; the wanted ones are spread among them.</summary>
    private static readonly Vector2[] s_places = [new(-480, -90), new(60, -300), new(470, -60), new(-220, -310), new(-150, -60), new(330, -290), new(180, -110), new(-470, -290)];

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Waterline, Cast.Bimo, Colors.Red, 3, LD413_SoundKey.hi0, LD413_SoundKey.ask0, LD413_SoundKey.smile0,
            [Animals.Get("fish"), Animals.Get("blue fish"), Animals.Get("green fish")], ["", LD413_SoundKey.blue0, LD413_SoundKey.green0]),
        new(Backdrops.Waterline, Cast.Vovev, Colors.Green, 3, LD413_SoundKey.hi1, LD413_SoundKey.ask1, LD413_SoundKey.smile1,
            [Animals.Get("turtle"), Animals.Get("squid"), Rigs.Animal(Pictures.Get("blowfish"))], ["", LD413_SoundKey.squid1, LD413_SoundKey.puffer1]),
        new(Backdrops.Waterline.At(Daytime.Evening), Cast.Dozo, Colors.Purple, 4, LD413_SoundKey.hi2, LD413_SoundKey.ask2, LD413_SoundKey.smile2,
            [Animals.Get("pink fish"), Animals.Get("purple fish"), Animals.Get("fish")], ["", LD413_SoundKey.purple2, LD413_SoundKey.orange2]),
        new(Backdrops.Waterline.At(Daytime.Night), Cast.Komi, Colors.Yellow, 4, LD413_SoundKey.hi3, LD413_SoundKey.ask3, LD413_SoundKey.smile3,
            [Jellyfish(Colors.Yellow), Jellyfish(Colors.Pink), Jellyfish(Colors.Blue)], ["", LD413_SoundKey.pink3, LD413_SoundKey.blue3]),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3, 4];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x7CCBEA));
        foreach (var round in s_rounds)
            scene.Stage<LD413_Stage>(stage =>
            {
                stage.sea = round.Where.AddTo(stage.Node);
                stage.water = new Node("water", stage.Node) { LocalPosition = new(0, -170, 0) };
                stage.water.Area(new(1900, 560));
                stage.boat = LD413_Boat.Add(stage.Node, round.Friend, round.Boat, s_boat, BoatOrder);
                stage.rope = LD413_Rope.Add(stage.Node, stage.boat.Tip, s_rest, RopeOrder);
                var wish = round.Kinds[0].ToPicture("idle", 0).InBubble(-0.8f);
                stage.speech = stage.Node.Picture(wish, s_bubble, 230, order: 50).Node;
                // As many as are asked for, and the others in turns.
                stage.fish = [.. s_places.Select((place, i) => LD413_Fish.Add(
                    stage.Node, round.Kinds[KindAt(i, round.Count)], KindAt(i, round.Count), place, s_water, FishSize, FishOrder + i))];
                (stage.requiredCorrect, stage.replies) = (round.Count, round.Replies);
                (stage.hi, stage.question, stage.smile) = (round.Hi, round.Question, round.Smile);
            });
    }

    private static int KindAt(int place, int wanted) => place < wanted ? 0 : 1 + (place % 2);

    private static SkeletonData Jellyfish(Color color) => Rigs.Animal(Pictures.Get("jellyfish").Tint(color));

    /// <param name="Where">The water, at its time of the day.</param>
    /// <param name="Friend">Who sits in the boat.</param>
    /// <param name="Boat">Its colour.</param>
    /// <param name="Count">How many fish the friend wants.</param>
    /// <param name="Hi">Is said at first.</param>
    /// <param name="Question">The task.</param>
    /// <param name="Smile">Is said with the last fish.</param>
    /// <param name="Kinds">Who swims there; the first kind is wanted.</param>
    /// <param name="Replies">What the friend says to each kind.</param>
    private sealed record Round(
        Backdrop Where, SkeletonData Friend, Color Boat, int Count, string Hi, string Question, string Smile, SkeletonData[] Kinds, string[] Replies);
}

/*
 * Builds one chart stage for each entry of s_rounds and then the parade. In a chart stage,
 * Breed.Add puts dogs into a common crowd, and those of the wanted breeds also become the kinds of
 * the chart, while the others only stand among them. The breeds are shared by all rounds and the
 * parade, so name, bark and coat are set in one place. Place chooses the component that a breed's
 * dogs get.
 */
namespace Tovana.Contents.Coding.C0862;

/// <summary>A dog show. Dodu asks for some kinds of dogs, each shows its trick and goes into a chart, and then all parade.</summary>
public sealed class C0862Scene : ChartScene
{
    private const float ChartX = 490, ChartY = 70, Feet = -528, FriendSize = 0.62f, FanSize = 0.46f, Cell = 72, ParadeFeet = -360, ParadeDog = 230, DogsApart = 290;

    /// <summary>
    /// Place compares a breed with s_spotted and s_bearded to choose a special component, so a new
    /// breed gets the plain VisualTargetObject until a case is added there.
    /// </summary>
    private static readonly Breed
        s_fluffy = new("fluffy dog", Colors.Orange, C0862_SoundKey.Fluffy, C0862_SoundKey.C0862PomeranianBark) { Tint = Color.Rgb(0xFFC47C) },
        s_longHaired = new("long-haired dog", Colors.Pink, C0862_SoundKey.LongHair, C0862_SoundKey.C0862MalteseBark),
        s_bearded = new("bearded dog", Colors.Blue, C0862_SoundKey.Beard, C0862_SoundKey.C0862SchnauzerBark),
        s_spotted = new("spotted dog", Colors.Purple, C0862_SoundKey.Spots, C0862_SoundKey.C0862DalmatianBark);

    /// <summary>
    /// The breed in Others must not be among the wanted ones, as its dogs get no kind in the chart.
    /// The trick is also matched as text: only "jump" gives bearded dogs their hoop.
    /// </summary>
    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Park.In(Season.Spring), Colors.Red, "sit", (Cast.Vezo, Cast.Komi), [(s_fluffy, 3)], (s_spotted, 3),
            new(C0862_SoundKey.Task1, C0862_SoundKey.Wrong1, C0862_SoundKey.NarStage1Analysis)),
        new(Backdrops.Beach, Colors.Blue, "turn", (Cast.Ziri, Cast.Rudov), [(s_longHaired, 2), (s_bearded, 4)], (s_fluffy, 2),
            new(C0862_SoundKey.Task2, C0862_SoundKey.Wrong2, C0862_SoundKey.NarStage2Analysis)),
        new(Backdrops.Park.In(Season.Autumn), Colors.Green, "dance", (Cast.Vovev, Cast.Vuda), [(s_spotted, 3), (s_fluffy, 5)], (s_bearded, 2),
            new(C0862_SoundKey.Task3, C0862_SoundKey.Wrong3, C0862_SoundKey.NarStage3Analysis)),
        new(Backdrops.AmusementPark.At(Daytime.Evening), Colors.Purple, "jump", (Cast.Veziz, Cast.Bimo), [(s_longHaired, 1), (s_spotted, 3), (s_bearded, 5)], (s_fluffy, 2),
            new(C0862_SoundKey.Task4, C0862_SoundKey.Wrong4, C0862_SoundKey.NarStage4Analysis)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Blue);
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<C0862Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                ShowStand.AddTo(stage.Node, round.Carpet);
                // Wanted dogs and others share this one crowd. The wanted ones go in first, while
                // the list of kinds for the chart is being made.
                var crowd = new Crowd(stage.Node, ShowStand.Places, ShowStand.Room);
                // Only the first two rounds have pictures in the chart.
                stage.Chart(new(ChartX, ChartY), new(Cell: Cell, HasPictures: i < 2),
                    [.. round.Wanted.Select(one => new Kind(one.Breed.Icon, one.Breed.Color, one.Breed.Add(crowd, one.Count, round.Trick), one.Breed.Name))]);
                // Works only after the call to Chart, which provides stage.chart.
                stage.chart.Node.Get<SpriteRenderer>()!.OnPosts();
                stage.others = round.Others.Breed.Add(crowd, round.Others.Count, round.Trick);
                stage.fans = [stage.Node.Figure(round.Fans.Left, new(410, Feet), FanSize, order: 35), stage.Node.Figure(round.Fans.Right, new(580, Feet), FanSize, order: 35)];
                stage.guides = [VisualGuideObject.Add<VisualGuideObject>(stage.Node, Cast.Dodu, new(-590, Feet), FriendSize, bubbleAt: new(170, 150))];
                stage.guides[0].besideChart = new(190, Feet);
                stage.intro = i == 0 ? C0862_SoundKey.NarLectureIntroduce : "";
                (stage.task, stage.wrong, stage.analysis) = round.Lines;
            });
        scene.Stage<C0862LectureOutro>(static stage =>
        {
            Backdrops.Park.In(Season.Summer).AddTo(stage.Node);
            ShowStand.Flags(stage.Node, new(0, 400), 2400);
            stage.loudspeaker = stage.Node.Picture(Pictures.Get("megaphone"), new(300, 175), 170, order: 5);
            stage.loudspeaker.OnPosts();
            // The first three fans stand at -640, -480 and -320; from the fourth on, 420 is added,
            // which gives 260, 420 and 580 and leaves the middle free. Even ones cheer, odd ones
            // clap.
            foreach (var (j, fan) in new[] { Cast.Vezo, Cast.Rudov, Cast.Ziri, Cast.Dozo, Cast.Vovev, Cast.Komi }.Index())
                stage.Node.Figure(fan, new(-640 + (j * 160) + (j > 2 ? 420 : 0), -262), FanSize, order: 6).State.Set(0, j % 2 == 0 ? "cheer" : "clap", loop: true);
            stage.confetti = stage.Node.Effect(Particles.Confetti);
            (stage.groupARoot, stage.groupBRoot, stage.groupCRoot) = (Parade(stage.Node, s_fluffy, s_fluffy, s_fluffy), Parade(stage.Node, s_longHaired, s_bearded, s_bearded), Parade(stage.Node, s_spotted, s_spotted, s_spotted));
        });
    }

    /// <summary>All dogs are left of their group's root, which begins at the edge of the screen.</summary>
    private static Node Parade(Node stage, params Breed[] dogs)
    {
        // Dogs hang at -145, -435 and -725 from the root. The outro moves the root from the left
        // edge of the screen to 1000 beyond the right one, so the third dog ends 275 past that
        // edge. A fourth, at -1015, would stop 15 short of it.
        var root = new Node("parade", stage) { LocalPosition = new(-Backdrop.Width, ParadeFeet, 0) };
        foreach (var (i, dog) in dogs.Index())
        {
            var data = Animals.Get(dog.Animal);
            // Dividing by the height of the data makes every breed 230 high, however large its
            // skeleton is.
            var figure = root.Figure(data, new(-DogsApart * (i + 0.5f), i % 2 * -34), ParadeDog / data.Bounds.Height, order: 20 + i);
            figure.Skeleton.Color = dog.Tint;
            // The dogs only move their legs here; the root carries the whole group forward.
            figure.State.Set(0, i % 2 == 0 ? "walk" : "run", loop: true);
        }
        return root;
    }

    /// <param name="Name">The key of what Dodu calls it.</param>
    private sealed record Breed(string Animal, Color Color, string Name, string Bark)
    {
        /// <summary>Makes the coat as colourful as Dodu says.</summary>
        public Color Tint { get; init; } = Color.White;

        /// <summary>
        /// White means that the coat needs no tint. The icon takes the same Tint as the dogs in
        /// Add, so that the chart matches what stands on the field.
        /// </summary>
        public Picture Icon => Tint == Color.White ? Animals.Get(Animal).Icon() : Animals.Get(Animal).Icon().Tint(Tint);

        public IReadOnlyList<VisualTargetObject> Add(Crowd crowd, int count, string trick)
        {
            var dogs = Place(crowd, count, trick);
            foreach (var dog in dogs)
                dog.Node.Get<SkeletonRenderer>()!.Skeleton.Color = Tint;
            return dogs;
        }

        /// <summary>Spotted dogs come a little late, and dogs with a beard jump through a hoop, if they jump.</summary>
        private IReadOnlyList<VisualTargetObject> Place(Crowd crowd, int count, string trick) =>
            this == s_spotted ? crowd.Add<C0862IntroDalmatian>(Animal, count, trick, Bark)
            : this == s_bearded && trick == "jump" ? crowd.Add<C0862Stage4HoopSch>(Animal, count, trick, Bark)
            : crowd.Add<VisualTargetObject>(Animal, count, trick, Bark);
    }

    /// <summary>
    /// Taken apart by position into task, wrong and analysis. All three are strings, so a changed
    /// order would still compile and play the wrong lines.
    /// </summary>
    private sealed record Lines(string Task, string Wrong, string Analysis);

    private sealed record Round(Backdrop Place, Color Carpet, string Trick, (SkeletonData Left, SkeletonData Right) Fans, (Breed Breed, int Count)[] Wanted, (Breed Breed, int Count) Others, Lines Lines);
}

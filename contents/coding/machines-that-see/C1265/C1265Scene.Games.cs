/*
 * Builds the six games, one method for each phase of the main stage. Each method creates its
 * phase, puts a backdrop behind it, fills the phase's public fields with figures, buttons, effects
 * and places, and returns it. The rules of play are left to the phase classes. The tables at the
 * top decide what appears and in which order, so most changes of content belong there. Photos and
 * Farm also hand over a function with which the phase can make its mirror or reader later, at a
 * place of its choosing.
 */
using Tovana.Modules.LiveCameraManager;

namespace Tovana.Contents.Coding.C1265;

/// <content>What is played at each job.</content>
public sealed partial class C1265Scene
{
    /// <summary>
    /// OverPoses is for what must cover the pose mirror: the boy with his camera, then the numbers,
    /// then the flash.
    /// </summary>
    private const int DogOrder = 30, OverPoses = 400;
    private const float CardsY = -424;

    /// <summary>
    /// From left to right as they wait in the row. Each kind gets one place, so the length of this
    /// list also sets the length of the row.
    /// </summary>
    private static readonly string[] s_dogs = ["fluffy dog", "long-haired dog", "bearded dog", "spotted dog", "dog"];

    /// <summary>Each obstacle, its place on the lawn, and where a dog stays there, seen from its ground.</summary>
    private static readonly (DogObstacle Obstacle, float X, float Size, Vector2 Perch, string Pose)[] s_places =
    [
        (DogObstacle.Bridge, -345, 0.38f, new(0, 82), "sit"),
        (DogObstacle.Hoop, -95, 0.6f, new(0, 50), "idle"),
        (DogObstacle.Tunnel, 130, 0.46f, new(120, 0), "idle"),
        (DogObstacle.Ramp, 425, 0.42f, new(0, 90), "sit"),
        (DogObstacle.Hurdle, 630, 0.7f, new(-30, 0), "idle"),
    ];

    /// <summary>Each animal with the pose that looks like it, and what is said of it.</summary>
    private static readonly (string Animal, PoseQuestion Pose)[] s_poses =
    [
        ("reindeer", new(StandingPose.Reindeer, C1265_SoundKey.Reindeer, C1265_SoundKey.ReindeerRight)),
        ("snowy owl", new(StandingPose.Owl, C1265_SoundKey.Owl, C1265_SoundKey.OwlRight)),
        ("narwhal", new(StandingPose.Narwhal, C1265_SoundKey.Narwhal, C1265_SoundKey.NarwhalRight)),
        ("harp seal", new(StandingPose.Seal, C1265_SoundKey.Seal, C1265_SoundKey.SealRight)),
    ];

    /// <summary>The farm's animals, in the order in which they wake up.</summary>
    private static readonly (string Animal, int Count, string Question, (string Key, int Times) Sound)[] s_herds =
    [
        ("chicken", 4, C1265_SoundKey.kr_c1265_fch7_03, (C1265_SoundKey.c0463_08_chicken, 1)),
        ("pig", 3, C1265_SoundKey.kr_c1265_fch7_06, (C1265_SoundKey.ld408_04_pig, 2)),
        ("duck", 5, C1265_SoundKey.kr_c1265_fch7_08, (C1265_SoundKey.c0464_07_duck01, 2)),
    ];

    private static C1265_Phase3_1 Dogs(C1265_MainStage stage)
    {
        var phase = Phase<C1265_Phase3_1>(stage);
        Backdrops.HillTop.AddTo(phase.Node);
        phase.mirror = Mirror(phase.Node);
        (phase.mirror.Node.LocalPosition, phase.mirror.Node.LocalScale) = (new(-420, 290, 0), new(0.4f));
        phase.trainer = phase.Node.Figure(Robin, new(-604, -440), order: DogOrder + 20, height: 400);
        phase.whistle = Button(phase.Node, Whistle, Colors.Orange, new(0, 230), 230);
        // Moved 90 to the right of an ordinary row, away from the trainer at the left edge.
        phase.dogs = [.. s_dogs.Zip(Arrange.Row(s_dogs.Length, 230), (kind, at) => C1265_Dog.Add(phase.Node, kind, at + new Vector2(90, -480), 190, DogOrder + 15))];
        phase.places = [.. s_places.Select(place =>
        {
            // The obstacles share one ground line at -190. The perch is added to it unscaled,
            // although the obstacle itself is scaled: on the bridge a dog sits at (-345, -190 +
            // 82) = (-345, -108). Changing a Size therefore calls for a new Perch.
            var ground = new Vector2(place.X, -190);
            var course = DogCourse.Add(phase.Node, place.Obstacle, ground, DogOrder + 15);
            course.Node.LocalScale = new(place.Size);
            return new DogPlace(course, ground + place.Perch, place.Pose);
        })];
        return phase;
    }

    private static C1265_Phase3_2 Photos(C1265_MainStage stage)
    {
        var phase = Phase<C1265_Phase3_2>(stage);
        Backdrops.IceFloes.AddTo(phase.Node);
        // The poses of the mirror and the quiz data below both come from s_poses in its order, so
        // an index means the same animal in both.
        phase.makeMirror = place => PoseMirror.Add(place, Guests.Get("girl"), Robin, s_ice, [.. s_poses.Select(static one => one.Pose)]);
        phase.quizDataArray = [.. s_poses.Select(one => (one.Pose, AtSea(phase.Node, one.Animal)))];
        // He gets no place of his own here. The phase receives two instead, and at the hidden one,
        // 540 lower, a figure 470 high ends at -610, below the place where he is shown.
        phase.jake = phase.Node.Figure(Guests.Get("boy"), default, order: OverPoses, height: 470);
        phase.jake.Hold(Pictures.Get("camera"), 130);
        (phase.jakeShown, phase.jakeHidden) = (new(-560, -540), new(-560, -1080));
        // Index 0 is the five and the last is the one. All lie on the same spot, so only one
        // should be visible at a time.
        phase.countDown = [.. new[] { 5, 4, 3, 2, 1 }.Select(number => phase.Node.Words($"{number}", new(0, 150), 330, Colors.Orange, OverPoses + 5).Node)];
        phase.flash = phase.Node.Flash(OverPoses + 10);
        return phase;
    }

    /// <summary>The narwhal swims, and the others have some ice below them.</summary>
    private static Node AtSea(Node parent, string animal)
    {
        // Compares with the name in s_poses. If the animal were renamed there and not here, it
        // would get a floe like the rest.
        var swims = animal == "narwhal";
        var place = new Node($"place of {animal}", parent) { LocalPosition = new(swims ? 560 : 590, -450, 0) };
        place.Figure(Animals.Get(animal), default, order: ButtonOrder, height: 250);
        // One order lower than the animal, so that it stands on the ice and not behind it.
        if (!swims)
            place.Picture(Things.IceFloe(440), new(0, -14), order: ButtonOrder - 1);
        return place;
    }

    private static C1265_Phase3_3 Farm(C1265_MainStage stage)
    {
        var phase = Phase<C1265_Phase3_3>(stage);
        Backdrops.HillTop.In(Season.Summer).AddTo(phase.Node);
        phase.makeReader = static place => place.PaperReader(new(365, -105));
        phase.jake = phase.Node.Figure(Guests.Get("boy"), new(-560, -120), order: 5, height: 400);
        phase.jake.Wear(Hats.Straw);
        phase.correctParticle = phase.Node.Effect(Particles.Stars, order: ButtonOrder);
        phase.resetParticle = phase.Node.Effect(Particles.Puff, order: ButtonOrder);
        // One row for each herd, each 140 lower than the one before: -235, -375 and -515. The
        // position in s_herds thus decides both the place and, as its comment says, the waking.
        phase.quizzes = [.. s_herds.Index().Select(row =>
        {
            var (i, herd) = row;
            var ground = -235 - (i * 140);
            var place = new Node($"place of {herd.Animal}", phase.Node);
            // The sign shows the true number of animals, as both are made from Count.
            var sign = place.Picture(Things.Card($"{herd.Count}", Colors.Red, 104, 104), new(-650, ground + 60), order: 0).Node;
            // Animals stand 112 apart from x = -520, so the five ducks end at -72, well left of
            // the paper reader at 365.
            return new Herd(
                [.. Enumerable.Range(0, herd.Count).Select(n => place.Figure(Animals.Get(herd.Animal), new(-520 + (n * 112), ground), order: 1, height: 105))],
                sign, herd.Question, herd.Sound,
                place.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, 20 + i)),
                phase.Node.Picture(Marker, new(-650, ground + 60), order: 24).Node);
        })];
        return phase;
    }

    private static C1265_Phase3_4 Breads(C1265_MainStage stage)
    {
        var phase = Phase<C1265_Phase3_4>(stage);
        Backdrops.Kitchen.AddTo(phase.Node);
        phase.mirror = MirrorInRoom(phase.Node);
        // A child of the mirror, so it moves along with it. It starts as the first bread in its
        // state After(0), and the remedy below belongs to the same bread.
        phase.bread = phase.mirror.Node.Picture(Bread.All[0].After(0), default, order: ButtonOrder);
        phase.bread.Node.Area(new(240));
        phase.remedy = phase.Node.Picture(Bread.All[0].Remedy, new(0, -300), 220, ButtonOrder + 2);
        phase.jake = phase.Node.Figure(Guests.Get("boy"), new(-590, -500), order: ButtonOrder + 4, height: 480);
        phase.jake.Wear(Hats.Cook);
        phase.likeButton = Button(phase.Node, Pictures.Get("face savoring food"), Colors.Green, new(-130, -400), 210);
        phase.hateButton = Button(phase.Node, Pictures.Get("confounded face"), Colors.Purple, new(130, -400), 210);
        phase.doneEatingParticle = phase.Node.Effect(Particles.Stars, order: ButtonOrder + 5);
        phase.likeEffect = phase.Node.Effect(Particles.Hearts, order: MirrorOrder - 2);
        // Orders compare only within one sorting layer, so this decides what MirrorOrder - 2 is
        // measured against.
        phase.likeEffect.SortingLayer = SortingLayers.Object;
        phase.likeEffect.Node.LocalPosition = new(0, 620, 0);
        return phase;
    }

    private static C1265_Phase3_5 Clothes(C1265_MainStage stage)
    {
        var phase = Phase<C1265_Phase3_5>(stage);
        Backdrops.DressingRoom.AddTo(phase.Node);
        // The cards below are coloured from this same shirt, made to the look of the model who
        // wears it.
        phase.tshirt = Garments.Tshirt(Guests.LookOf("girl"));
        phase.model = phase.Node.Figure(Guests.Get("girl"), new(0, -270), order: DogOrder, height: 600);
        phase.jake = phase.Node.Figure(Guests.Get("boy"), default, order: DogOrder, height: 470);
        (phase.jakeShown, phase.jakeHidden) = (new(-420, -400), new(-420, -1080));
        phase.glitter = phase.Node.Effect(Particles.Stars, order: DogOrder + 5);
        // Words and cards come from one list, so each word has its card. The list needs its class
        // name, because Clothes alone means this method. s_noColor holds "pink" by itself and then
        // within each wish, for answers that name a colour without a shirt.
        phase.choice = SpokenChoice.Add(phase.Node, new(-560, CardsY), new([.. C1265_Phase3_5.Clothes.Select(static one => one.Word)], s_noColor),
            [.. C1265_Phase3_5.Clothes.Zip(Arrange.Row(C1265_Phase3_5.Clothes.Count, 158), (one, at) =>
                (one.Word, phase.Node.Picture(phase.tshirt.ToPicture(one.Color).OnCard(Color.White, 146, 146), at + new Vector2(90, CardsY), order: ButtonOrder).Node))]);
        return phase;
    }

    private static C1265_Phase3_6 Dances(C1265_MainStage stage)
    {
        var phase = Phase<C1265_Phase3_6>(stage);
        Backdrops.Stage.AddTo(phase.Node);
        // Zip stops at the shorter side, so a fourth dancer would be dropped silently unless the 3
        // is raised too.
        phase.models = [.. new[] { Cast.Dozo, Guests.Get("dancer"), Cast.Bimo }.Zip(Arrange.Row(3, 400), (who, at) => phase.Node.Figure(who, at + new Vector2(0, -290), order: DogOrder, height: 500))];
        // Each card shows Bimo frozen at the moment given for its move. Cards are 184 wide and 205
        // apart, which leaves a gap of 21.
        phase.choice = SpokenChoice.Add(phase.Node, new(-560, CardsY), new([.. C1265_Phase3_6.Moves.Select(static one => one.Word)]),
            [.. C1265_Phase3_6.Moves.Select((one, i) => (one.Word, phase.Node.Picture(Cast.Bimo.ToPicture(one.Move, one.Moment).OnCard(one.Color, 184, 184), new(-100 + (i * 205), CardsY), order: ButtonOrder).Node))]);
        phase.choice.closesCards = true;
        return phase;
    }

    /// <summary>No T-shirt is pink, and purple sounds like it.</summary>
    private static readonly string[] s_noColor = [.. C1265_Phase3_5.Wishes.Prepend("{0}").Select(static wish => wish.Replace("{0}", "pink", StringComparison.Ordinal))];

    /// <summary>What is behind those who stand like animals.</summary>
    private static readonly Picture s_ice = Picture.Draw("ice behind poses", 530, 540, static p =>
    {
        var window = Craft.Box(0, 0, 530, 540, 30);
        p.Fill(window, Color.Rgb(0x7DB9E8));
        // The snow is 760 wide in a window of 530, so it has to be clipped, which also keeps the
        // rounded corners.
        p.Within(window, static p =>
        {
            p.Fill(Shape.Polygon(new(-265, -60), new(-150, 60), new(-60, -20), new(60, 110), new(190, -10), new(265, 40), new(265, -270), new(-265, -270)), Color.Rgb(0xB9DDF3));
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -300), new(760, 380))), Color.White);
        });
    });

    /// <summary>Lies around the sign that is asked for.</summary>
    private static Picture Marker { get; } = Picture.Draw("marker of a herd", 160, 160, static p => p.Stroke(Craft.Box(0, 0, 136, 136, 24), Colors.Yellow, 12));

    private static Picture Whistle { get; } = Picture.Draw("whistle", 200, 200, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(-70, 20).Curve(-110, 70, -60, 96, -20, 70)), Colors.Red, 9);
        // Mouthpiece and chamber are joined into one shape first, so the outline runs around both
        // with no line between them. It also covers the near end of the cord.
        p.Solid(Craft.Box(20, 30, 150, 50, 14).Add(Shape.Circle(new(-22, -6), 60)), Things.Gold, 9);
        p.Fill(Shape.Circle(new(-22, -8), 24), Colors.Ink.WithAlpha(0.75f));
        p.Fill(Shape.Circle(new(-22, -8), 12), Color.White);
    });
}

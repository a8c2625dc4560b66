/*
 * Puts the mission together: Build lines up the stages in playing order, from the high five and
 * the building through a film and the practice rings to the long flight and the farewell. Each
 * stage comes with a function that fills its node and sets the public fields which the stage reads
 * once it runs. BuildTheDrone does this for the building stage, with AddHole for spots that refuse
 * a part.
 */
namespace Tovana.Contents.Exp.E0762;

/// <summary>The friends build a drone. The child steers it through rings, until it finds the goat.</summary>
public sealed class E0762Scene : MissionScene
{
    /// <summary>
    /// Made at the first reading and kept. It holds methods, not storyboards, so a film is built
    /// only when its method is called.
    /// </summary>
    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
        [DroneStory.NeedsWings, DroneStory.FetchesTheParts, DroneStory.FliesForTheFirstTime, DroneStory.FindsMilo];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xFFD98A), steps: 5);
        scene.Stage<E0762_Stage_1>(static stage =>
        {
            DroneStory.Workshop.AddTo(stage.Node);
            var front = stage.Node.OverFilm();
            stage.touchEvent = FilmButton.WingFive(front, Color.Rgb(0xFFD75E), new(450, -110), order: 1);
            stage.touchEffect = front.Effect(Particles.Confetti, order: 5);
        });
        scene.Stage<E0762_Stage_2>(BuildTheDrone);
        scene.Stage<FilmStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            DroneStory.Workshop.AddTo(stage.Node);
            (stage.films, stage.music) = ([DroneStory.FliesForTheFirstTime], E0762_SoundKey.BGM009);
        });
        // Each turn of the loop has its own i and flight, so a function that runs later still lays
        // the right one.
        foreach (var (i, flight) in PracticeFlight.All.Index())
            scene.Stage<E0762_Stage_3>(stage =>
            {
                if (i == 0)
                    stage.Node.Add<NextMark>();
                // The first flight hides Vezo's window until the drone has come, and shows the
                // hand.
                stage.isFirst = i == 0;
                flight.Lay(stage);
            });
        scene.Stage<E0762_3_Course>(LongFlight.Lay);
        scene.Stage<FarewellStage>(static stage =>
        {
            Backdrops.AmongPeaks.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.films = [DroneStory.FindsMilo];
            stage.LastWords(Cast.Bimo, Color.Rgb(0xFFD98A), E0762_SoundKey.bi_01);
        });
    }

    private static void BuildTheDrone(E0762_Stage_2 stage)
    {
        const float TableEdge = -130;
        const int PartOrder = 31;
        stage.Node.Add<NextMark>();
        DroneStory.Workshop.AddTo(stage.Node);
        // Higher orders lie in front: Vezo at 10 is behind the tabletop at 20, the drone at 30
        // before it, then parts at 31 and the lid at 33.
        stage.hero = stage.Node.Figure(Vehicles.Get("drone"), new(-200, -225), 1.55f, order: 30);
        stage.hero.State.Set(0, "off", loop: true);
        stage.miniAnim = stage.Node.Figure(Cast.Vezo, new(560, -330), 1.5f, order: 10);
        stage.clearEffect = stage.Node.Effect(Particles.Confetti);
        stage.Node.AddTabletop(Color.Rgb(0xF0D3A8), order: 20, TableEdge);
        Vector2 front = new(60, -505);
        var rotors = Enumerable.Range(1, 4).Select(i => PartPlace.Of(stage.hero, $"rotor{i}", PartOrder)).ToArray();
        var (gps, camera, battery) = (PartPlace.Of(stage.hero, "gps", PartOrder), PartPlace.Of(stage.hero, "camera", PartOrder), PartPlace.Of(stage.hero, "battery", PartOrder));
        (stage.gps, stage.battery) = (gps, battery);
        // Prepare looks up the hole by its place, so the keys must be the places used in steps.
        // Rotors have none, and nothing is removed for them.
        foreach (var place in new[] { gps, camera, battery })
            stage.holes[place] = AddHole(place.Node);
        // A child of the stage, so it doesn't follow the drone. Prepare fades it out for the
        // camera, before the battery makes the drone move.
        stage.pin = stage.Node.Picture(s_pin, new(-193, 296), 160, PartOrder).Node;
        stage.lid = stage.hero.Bone("battery").Picture(s_lid, default, order: PartOrder + 2).Node;

        (PartPlace Place, string Question, string Praise)[] steps =
        [
            (rotors[0], E0762_SoundKey.mini_02, ""), (rotors[1], E0762_SoundKey.mini_03, ""), (rotors[2], E0762_SoundKey.ThirdRotor, ""), (rotors[3], E0762_SoundKey.FourthRotor, E0762_SoundKey.FourRotors),
            (gps, E0762_SoundKey.mini_04, E0762_SoundKey.HasGps), (camera, E0762_SoundKey.mini_05, E0762_SoundKey.HasCamera), (battery, E0762_SoundKey.mini_06, E0762_SoundKey.HasBattery),
        ];
        // The battery has to stay last: when the lid opens, the stage counts the other six parts
        // as built.
        foreach (var (place, question, praise) in steps)
            stage.Offer(new(place, question, praise), front, apart: 0, (place.Part, null));
        (stage.hi, stage.smile) = (E0762_SoundKey.mini_01, E0762_SoundKey.mini_07);
    }

    /// <summary>What is let go right there wasn't meant for a shadow beside it.</summary>
    private static Node AddHole(Node place)
    {
        // A sibling at the same spot, so it can be destroyed without the place itself.
        var hole = new Node("hole", place.Parent) { LocalPosition = place.LocalPosition };
        hole.Area(new(70)).Node.Add<DropPlace>(static place => place.Takes = static _ => false);
        return hole;
    }

    private static readonly Picture s_pin = Picture.Draw("pin of a map", 150, 190, static p =>
    {
        var pin = Shape.Circle(new(0, 26), 58).Add(Shape.Rounded(8, new(-54, 4), new(54, 4), new(0, -86)));
        p.Stroke(pin, Color.White, 14);
        p.Solid(pin, Colors.Blue, 9);
        p.Fill(Shape.Circle(new(0, 26), 25), Color.White);
    });

    /// <summary>Of glass, so that one sees what is under it.</summary>
    private static readonly Picture s_lid = Picture.Draw("lid of a drone", 80, 64, static p =>
    {
        p.Fill(Craft.Box(0, 0, 74, 58, 11), Color.White.WithAlpha(0.45f));
        // The line reaches 76 by 60, so it covers the edge of the 74 by 58 glass and still fits
        // into 80 by 64.
        p.Stroke(Craft.Box(0, 0, 70, 54, 10), Color.White, 6);
    });
}

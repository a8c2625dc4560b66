namespace Tovana.Contents.Logic.LS613;

/// <summary>Five planets far from each other, seen from a spaceship: the loose pieces lie on its desk.</summary>
public sealed class LS613Scene : Lecture
{
    private const float DeskHeight = 300, UfoSize = 0.62f;

    private static readonly Vector2 s_planet = new(40, 75), s_pieces = new(0, -395), s_ufo = new(-528, -115), s_hint = new(-500, 255), s_comet = new(900, 560);

    private static readonly Color s_gap = Color.Rgb(0x8F8CB8);

    private static Round[] Rounds =>
    [
        new(Planets.Sea, new(-1600, 1000), LS613_SoundKey.sea_broken, LS613_SoundKey.sea_task, LS613_SoundKey.sea_whole,
            [(3, LS613_SoundKey.sea_whale), (5, LS613_SoundKey.sea_octopus)]),
        new(Planets.Snow, new(-600, 0), LS613_SoundKey.snow_broken, LS613_SoundKey.snow_task, LS613_SoundKey.snow_whole,
            [(4, LS613_SoundKey.snow_snowman), (1, LS613_SoundKey.snow_flake), (5, LS613_SoundKey.snow_penguin)]),
        new(Planets.Meadow, new(0, 1000), LS613_SoundKey.meadow_broken, LS613_SoundKey.meadow_task, LS613_SoundKey.meadow_whole,
            [(5, LS613_SoundKey.meadow_sunflower), (3, LS613_SoundKey.meadow_tree), (1, LS613_SoundKey.meadow_rainbow)]),
        new(Planets.Castle, new(800, 0), LS613_SoundKey.castle_broken, LS613_SoundKey.castle_task, LS613_SoundKey.castle_whole,
            [(1, LS613_SoundKey.castle_kite), (4, LS613_SoundKey.castle_gate), (3, LS613_SoundKey.castle_dragon), (5, LS613_SoundKey.castle_princess)]),
        new(Planets.Dinosaurs, new(1600, 1000), LS613_SoundKey.dino_broken, LS613_SoundKey.dino_task, LS613_SoundKey.dino_whole,
            [(7, LS613_SoundKey.dino_grass), (3, LS613_SoundKey.dino_long), (1, LS613_SoundKey.dino_sky), (5, LS613_SoundKey.dino_sharp), (4, LS613_SoundKey.dino_middle)]),
    ];

    /// <summary>The desk of a spaceship, with buttons at its sides.</summary>
    private static Picture Desk { get; } = Picture.Draw("desk of a spaceship", Backdrop.Width, DeskHeight, static p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, DeskHeight), Color.Rgb(0x5A6FA8));
        p.Fill(Craft.Box(0, 140, Backdrop.Width, 22), Color.Rgb(0x8FA6DA));
        p.Fill(Craft.Box(0, -5, 1400, 236, 60), Color.Rgb(0x43558A));
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 8; i++)
                p.Fill(Shape.Circle(new(side * (780 + (i / 2 * 85)), i % 2 == 0 ? 50 : -50), 24), Colors.Eight[(i + 2) % 8]);
    });

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, SpaceFlight, StageBase>(Code);
        AddSpace(scene.Share);
        scene.Stage<LS613Intro>(static stage => stage.records = 0);
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<LS613Stage>(stage =>
            {
                stage.Node.LocalPosition = new(round.At, 0);
                stage.Puzzle(round.Planet, s_planet, [.. Jigsaw.Cut(round.Planet.Size, 3, 3).Select(Shape.Circle(Planets.Radius).Common)], [.. round.Loose.Select(static piece => piece.Piece)], s_pieces);
                stage.puzzle.ColorGaps(s_gap);
                stage.comet = stage.Node.Picture(Pictures.Get("comet"), s_comet, 190, order: 35).Node;
                stage.rootHint = new Node("hint", stage.Node) { LocalPosition = new(s_hint, 0) };
                stage.rootHint.Picture(Things.Card("", Colors.Purple, 250, 220), default, 220 + (2 * Things.ShadowMargin), order: 27);
                stage.rootHint.Picture(round.Planet, default, 175, order: 28);
                (stage.contentIndex, stage.useFirstGuide) = (i, i == 0);
                (stage.brokenKey, stage.taskKey, stage.wholeKey) = (round.Broken, round.Task, round.Whole);
                stage.reasons = [.. round.Loose.Select(static piece => piece.Reason)];
            });
    }

    private static void AddSpace(SpaceFlight flight)
    {
        var view = new Node("view", flight.Node);
        view.Add<AtEdge>();
        Backdrops.OpenSpace.AddTo(view);
        var desk = new Node("desk", flight.Node);
        desk.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, -1), new(0, DeskHeight / 2)));
        desk.Picture(Desk, default, DeskHeight, order: 14);
        flight.rings = [.. Rounds.Select(round =>
        {
            var planet = new Node("planet", flight.Node) { LocalPosition = new(round.At + s_planet, 0) };
            planet.Picture(round.Planet, default, Planets.Radius * 2, order: 5);
            return LampRing.Add(planet, order: 3);
        })];
        flight.cameraMan = flight.Node.Add<LS613Camera>(static camera => camera.locations = [.. Rounds.Select(static round => round.At)]);
        var companion = new Node("companion", flight.Node);
        companion.Add<AtEdge>(static edge => edge.Distance = s_ufo);
        flight.ufo = new Node("hover", companion).Figure(Vehicles.Get("flying saucer"), default, UfoSize, order: 25);
        flight.pilot = flight.ufo.Seat(Guests.Get("robot"));
    }

    private sealed record Round(Picture Planet, Vector2 At, string Broken, string Task, string Whole, (int Piece, string Reason)[] Loose);
}

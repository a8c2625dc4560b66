namespace Tovana.Contents.Exp.E0862;

/// <summary>The lamps of a concert hall are dark. The child closes the gaps in their wires, and the hall gets brighter and brighter.</summary>
public sealed class E0862Scene : MissionScene
{
    private const float Floor = -350, TrayY = -436, PiecesApart = 166, BoardX = 165, Away = 320;
    private const int Dark = 5, Board = 10, Tray = 20, InHall = 60, People = 70;

    private static readonly (WirePlan Plan, Sides[] Strays, Func<Lamp> Lamp, string Task, string Praise)[] s_boards =
    [
        (new("┌B───L┐",
             "│     │",
             "└──━──┘"), [], static () => new(LampPictures.Bulb, Color.Rgb(0xFFE45C), 190), E0862_SoundKey.Narration01, E0862_SoundKey.Narration02),
        (new("┌B───L┐",
             "│ ┌─┓ │",
             "└─┘ └━┘"), [Sides.Up | Sides.Down], static () => new(LampPictures.Spotlight, Color.Rgb(0xFFF3A0), 190), E0862_SoundKey.Narration04, E0862_SoundKey.Narration05),
        (new("┌B───L┐",
             "┃┌─┓  │",
             "└┘ ┗──┘"), [Sides.Up | Sides.Left], static () => new(LampPictures.Star, Color.Rgb(0xFFB3DC), 190), E0862_SoundKey.Narration07, E0862_SoundKey.Narration08),
        (new("┌B───L┐",
             "│┏┐ ┌┓┃",
             "└┘└━┘└┘"), [Sides.Up | Sides.Right], static () => new(LampPictures.MirrorBall, Color.Rgb(0xB9E6FF), 190), E0862_SoundKey.Narration10, E0862_SoundKey.Narration11),
    ];

    /// <summary>What flies through the hall when the trumpet sounds.</summary>
    private static readonly ParticleSettings[] s_show = [Particles.Confetti, Particles.Stars, Particles.Firework];

    protected override IReadOnlyList<Func<Storyboard>> Films => [];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x3A2F6B), steps: s_boards.Length + 1);
        foreach (var (i, (plan, strays, lamp, task, praise)) in s_boards.Index())
            scene.Stage<E0862_CodingStage>(stage =>
            {
                Backdrops.Stage.AddTo(stage.Node);
                EarlyMusic.Add(stage.Node, E0862_SoundKey.BGM001);
                if (i > 0)
                    stage.Node.Add<NextMark>();
                stage.darkness = stage.Node.Picture(Things.Darkness(), default, order: Dark);
                stage.darkness.Color = Color.White.WithAlpha(DuskAfter(i));
                stage.vezez = stage.Node.Figure(Cast.Vezez, new(-560, Floor), 1.25f, order: InHall);
                stage.board = WireBoard.Add(stage.Node, plan, new(BoardX, 0), lamp(), Board);
                stage.tray = Pieces(stage.Node, [.. plan.Cells.Where(static cell => cell.IsGap).Select(static cell => cell.Sides), .. strays]);
                stage.people = WaitingPeople.Add(stage.Node, People);
                stage.clearEffect = stage.Node.Effect(Particles.Clear);
                (stage.task, stage.praise, stage.dusk, stage.isNew) = (task, praise, DuskAfter(i + 1), i == 0);
            });
        scene.Stage<E0862_MusicStage>(SetUpBand);
    }

    private static void SetUpBand(E0862_MusicStage stage)
    {
        Backdrops.Stage.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        stage.Node.Add<NoMusic>();
        stage.Node.Picture(Things.Podium(), new(110, -270), order: Dark);
        stage.vezez = stage.Node.Figure(Cast.Vezez, new(-600, Floor - 40), 1.15f, order: InHall);
        stage.band =
        [
            Player(Cast.Rudov, new(-270, -220), Pictures.Get("microphone"), E0862_SoundKey.mouth, "drink", 0xFFB3DC, "1.13.355", "5.35.311", "1.1.5.53", "3.53.1.1"),
            Player(Cast.Vovev, new(110, -245), Pictures.Get("flute"), E0862_SoundKey.leaf, "drink", 0xC9F2A0, "5.35.8", "8.65.3", "3.5.6.8"),
            Player(Cast.Zerodavi, new(490, -220), Pictures.Get("trumpet"), E0862_SoundKey.trumpet, "drink", 0xFFE9A0, "1.358.8", "8.8.653", "5.5.8.8"),
        ];
        stage.things = TellingThings.Add(stage.Node, new(110, -440), Tray, enough: 3, [.. stage.band.Select(static player => player.Who.Node)]);
        stage.things.sound = "";
        stage.people = WaitingPeople.Add(stage.Node, People);
        stage.clearEffect = stage.Node.Effect(Particles.Clear);

        Performer Player(SkeletonData who, Vector2 at, Picture instrument, NumberedKeys notes, string act, uint light, params string[] tunes)
        {
            var beam = stage.Node.Picture(Things.LightBeam(Color.Rgb(light)), at + new Vector2(0, Things.BeamFoot), order: Board);
            var figure = stage.Node.Figure(who, at, 1.15f, order: InHall);
            figure.Hold(instrument, 130);
            figure.State.Set(0, "hold", loop: true);
            figure.Node.Area(new(260, 380), new(0, 190));
            return new(figure, notes, act, beam, notes == E0862_SoundKey.trumpet ? [.. s_show.Select(particles => stage.Node.Effect(particles))] : [], tunes);
        }
    }

    /// <summary>How dark the hall is when so many lamps shine.</summary>
    private static float DuskAfter(int lamps) => 0.62f * (1 - ((float)lamps / s_boards.Length));

    /// <summary>They lie elsewhere in every play.</summary>
    private static Node Pieces(Node stage, Sides[] pieces)
    {
        var tray = new Node("tray", stage) { LocalPosition = new(0, -Away, 0) };
        tray.Picture(Things.Board((pieces.Length * PiecesApart) + 30, 176), new(BoardX, TrayY), order: Tray);
        foreach (var (sides, at) in Game.Current.Random.Shuffle(pieces).Zip(Arrange.Row(pieces.Length, PiecesApart)))
        {
            var piece = tray.Picture(WireTile.Loose(sides, Color.Rgb(0x7E9BEA)), at + new Vector2(BoardX, TrayY + 4), order: Tray + 1).Node;
            piece.Name = "piece of wire";
            piece.Area(new(WireTile.Size));
            piece.Add<WirePiece>(own =>
            {
                own.sides = sides;
                own.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E0862_SoundKey.c0262_01_waterpop);
                own.Sounds(E0862_SoundKey.c0362_08_join, E0862_SoundKey.c0162_07_down_02);
            });
        }
        return tray;
    }
}

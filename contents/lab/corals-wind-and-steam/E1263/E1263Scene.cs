namespace Tovana.Contents.Exp.E1263;

/// <summary>At a birthday there is no power. The child makes some, writes a song for the turtle band, and helps to blow out the candles.</summary>
public sealed class E1263Scene : MissionScene
{
    private const float SheetY = -222, TrayY = -430, ButtonSize = 150;
    private const int Behind = 5, Lights = 8, Band = 20, Sheet = 40, Blocks = 45;

    private static readonly Color[] s_colors = [Color.Rgb(0xF58BAC), Color.Rgb(0xF2B731), Color.Rgb(0xA483E0), Color.Rgb(0x6F9CEE)];

    private static readonly NumberedKeys[] s_notes = [E1263_SoundKey.Tambourine, E1263_SoundKey.Ocarina, E1263_SoundKey.Drum, E1263_SoundKey.Guitar];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        PartyPower.IsMissing, PartyPower.ComesFromRunning, PartyPower.IsAwaited, PartyPower.IsHalfThere, PartyPower.IsThere, PartyPower.WantsASong,
        TigersBirthday.HasASong, TigersBirthday.HasCakeForAll, TigersBirthday.HasAPhoto, TigersBirthday.Waits, TigersBirthday.IsHappy, TigersBirthday.EndsWithFireworks,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF3A65A), steps: 7);
        scene.Stage<E1263Stage2>(static stage =>
        {
            stage.records = 7;
            PartyPower.Place.AddTo(stage.Node);
            stage.game1 = E1263Game1.Add(stage.Node.OverFilm());
        });
        scene.Stage<E1263Stage8>(WriteASong);
        scene.Stage<FilmStage>(static stage => Tell(stage, TigersBirthday.HasASong));
        scene.Stage<E1263Stage10>(BlowOutCandles);
        scene.Stage<FilmStage>(static stage => Tell(stage, TigersBirthday.HasCakeForAll));
        var band = new Node("band", scene.Share.Node, active: false);
        foreach (var ((turtle, plays), x) in PartyPower.Band.Zip([-325, -205, 205, 325]))
            plays.Give(band.Figure(turtle, new(x, 0), 0.62f));
        scene.Stage<PlavoExpPhotoStage>(stage =>
        {
            PartyPower.Place.AddTo(stage.Node);
            stage.AddPhotoBooth(Cast.Bimo, E1263_SoundKey.Con2, E1263_SoundKey.Con3, E1263_SoundKey.Kept, GlobalStringKeyDefine.E1263PhotoText);
            stage.work = (band, new(0, -205), 1);
        });
        scene.Stage<E1263Stage13>(static stage =>
        {
            stage.records = 5;
            PartyPower.Place.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.Lay(new(-330, 110), (Color.Rgb(0xFF8A3D), new(-200, -80)), faces: (["partying-face", "smiling-face-with-hearts", "relieved-face"], new(-150, -405)), isOnLeft: true);
        });
    }

    private static void Tell(FilmStage stage, Func<Storyboard> film)
    {
        PartyPower.Place.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        (stage.films, stage.music) = ([film], E1263_SoundKey.BGM002);
    }

    private static void WriteASong(E1263Stage8 stage)
    {
        PartyPower.Place.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        stage.Node.Add<NoMusic>();
        stage.Node.Picture(PartyLights.Lit(PartyLights.Count), PartyLights.Place + new Vector2(0, 50), order: Lights + 2);
        stage.Node.Picture(BandStand.Stage, new(0, -290), order: Lights + 2);
        stage.tiger = stage.Node.Figure(Guests.Get("tiger"), new(-1250, -500), 1.05f, Sheet - 2);
        stage.spotLight = ShowLight.Add(stage.Node, Lights);
        stage.dozo = stage.Node.Figure(Cast.Dozo, new(-600, BandStand.Floor), 0.78f, Band);
        stage.playBarTrans = new Node("writing", stage.Node);
        var sheet = new Node("sheet", stage.playBarTrans) { LocalPosition = new(0, SheetY, 0) };
        stage.looks = [.. PartyPower.Band.Zip(s_colors, static (one, color) => (BandStand.Sheet(color), one.Plays.Look.On(Picture.Draw($"sign {color}", 130, 130, static p => p.Fill(Shape.Circle(64), Color.White)), new(92))))];
        stage.topBg = sheet.Picture(stage.looks[0].Frame, default, order: Sheet);
        stage.jobIcon = sheet.Picture(stage.looks[0].Icon, new(-575, 2), order: Sheet + 1);
        stage.turtleList = [.. PartyPower.Band.Select((one, i) =>
        {
            var score = new Node($"song of the {one.Turtle.Name}", sheet);
            var slots = Enumerable.Range(0, E1263Turtle.Slots).Select(slot => Slot(score, slot)).ToArray();
            return E1263Turtle.Add(stage.Node, one, new(-320 + (i * 265), BandStand.Floor), 0.82f, Band + 1, score, slots, s_notes[i]);
        })];
        stage.playArrowBar = sheet.Picture(BandStand.Bar, new(BandStand.FirstCell - (BandStand.CellWidth / 2), 10), order: Blocks + 5).Node;
        stage.playBarTrans.Picture(Things.Board(860, 160), new(-60, TrayY), order: Sheet);
        stage.buttonList = [.. Enum.GetValues<E1263CodingType>().Skip(1).Zip(Arrange.Row(5, 160), (type, at) => E1263CodingButton.Add(stage.playBarTrans, type, at + new Vector2(-60, TrayY), Blocks))];
        stage.confirmButton = stage.playBarTrans.Picture(Things.Button(Symbol.Check, Colors.Green, ButtonSize), new(560, TrayY), order: Blocks).Node;
        stage.confirmButton.Area(new(ButtonSize));
        stage.clearEffect = stage.Node.Effect(Particles.Clear);
    }

    /// <summary>A box for one block. It takes any while it isn't being played, and nothing is right or wrong there.</summary>
    private static DropPlace Slot(Node score, int slot)
    {
        var node = new Node($"box {slot + 1}", score) { LocalPosition = new(BandStand.FirstCell + (slot * BandStand.CellWidth), 4, 0) };
        node.Area(new(BandStand.CellWidth, 180));
        return node.Add<DropPlace>(static place => (place.LetsGo, place.Exchanges, place.TakesAlong, place.Takes, place.Wants) = (true, true, true, _ => place.LetsGo, static _ => false));
    }

    private static void BlowOutCandles(E1263Stage10 stage)
    {
        var party = stage.party = new Node("party", stage.Node);
        PartyPower.Place.AddTo(party);
        party.Picture(PartyLights.Lit(PartyLights.Count), PartyLights.Place + new Vector2(0, 50), order: Behind);
        stage.tiger = party.Figure(Guests.Get("tiger"), new(-1250, -400), 1.35f, Band);
        stage.tigerPlace = new(-390, -400);
        stage.bimo = party.Figure(Cast.Bimo, new(540, -370), 1.15f, Band);
        stage.cake = BirthdayCake.Add(party, new(90, -260), Band + 5);
        stage.dragContents = Rubbing.Add(stage.cake.Node, strokes: 2);
        stage.dragContents.countsStrokes = true;
        stage.record = stage.Node.Add<E1263Record>();
        var microphone = stage.Node.Figure(Things.MicrophoneFigure, new(90, -525), 0.85f, Band + 8);
        microphone.State.Set(0, "listening", loop: true);
        stage.wind = microphone.Node;
        stage.clearEffect = stage.Node.Effect(Particles.Clear);
    }
}

namespace Tovana.Contents.Exp.E1763;

/// <summary>The child meets a whale shark: it finds a name for it, scans it, and keeps what the scan has found out.</summary>
public sealed class E1763_NameCreate : Component
{
    private const int Order = 60;
    private const float ScanSeconds = 0.8f, Breath = 0.4f, ComeSeconds = 0.4f, ButtonsY = -206;
    private static readonly Vector2 s_sea = new(560, 390), s_seaAt = new(-300, 80);

    /// <summary>The keys are the words themselves.</summary>
    private static readonly string[]
        s_adjectives = [E1763_SoundKey.Clever, E1763_SoundKey.Perfect, E1763_SoundKey.Brave, E1763_SoundKey.Lovely, E1763_SoundKey.Sweet, E1763_SoundKey.Merry, E1763_SoundKey.Healthy, E1763_SoundKey.Lucky, E1763_SoundKey.Kind, E1763_SoundKey.Strong],
        s_names = [E1763_SoundKey.Bubbles, E1763_SoundKey.Pebble, E1763_SoundKey.Sandy, E1763_SoundKey.Sunny, E1763_SoundKey.Robin, E1763_SoundKey.Coral, E1763_SoundKey.Misty, E1763_SoundKey.Sky, E1763_SoundKey.Pearl, E1763_SoundKey.Dotty];

    /// <summary>What the next scans find out.</summary>
    private readonly List<(eSexType Sex, int Age, int Range)> _unknown = [.. Game.Current.Random.Shuffle(SerchData.All)];

    private FilmButtons _buttons = null!;
    private E1763_SharkCard _card = null!;
    private TextRenderer _name = null!;
    private Node _nameButton = null!, _scanButton = null!, _downButton = null!, _beam = null!;
    private SkeletonRenderer? _whaleShark;
    private string _word = "";

    public static E1763_NameCreate Add(Node parent)
    {
        var sheet = parent.Picture(Things.Board(1240, 800), new(0, -30), order: Order).Node;
        sheet.IsSwitchedOn = false;
        return sheet.Add<E1763_NameCreate>(own =>
        {
            sheet.Picture(OverFilms.Dusk, -sheet.LocalPosition.AsVector2(), order: Order - 1);
            own._buttons = sheet.Add<FilmButtons>();
            sheet.Picture(s_water, s_seaAt, order: Order + 1);
            own._name = sheet.Words("", new(0, 326), 60, Colors.Ink, Order + 2);
            own._name.Area = new(1100, 100);
            own._card = E1763_SharkCard.Add(sheet, new(290, 80), Order + 1);
            own._beam = sheet.Picture(s_beam, s_seaAt, order: Order + 6).Node;
            own._nameButton = MapButtons.Add(sheet, Pictures.Get("speech-balloon"), new(-420, ButtonsY), Order + 4, GlobalStringKeyDefine.E1763_11);
            own._scanButton = MapButtons.Add(sheet, Pictures.Get("magnifying-glass-tilted-left"), new(-170, ButtonsY), Order + 4, GlobalStringKeyDefine.E1763_12);
            own._downButton = MapButtons.Add(sheet, Pictures.Get("floppy-disk"), new(290, ButtonsY), Order + 4, GlobalStringKeyDefine.E1763_13);
        });
    }

    /// <param name="number">The how many-th it is; with the first one the child has to be told how it is done.</param>
    public async Task<SerchData> Create(eSeaType sea, string kind, int number, CancellationToken token)
    {
        var isFirst = number == 1;
        Open(kind);
        await FindName(name => $"{SerchData.Write(sea)}: {name} {number}", isFirst, token);
        // Who looks like a baby is the youngest one that is left.
        var found = kind == SerchData.Baby ? _unknown.MinBy(static one => one.Age) : _unknown.First(static one => one.Age > SerchData.BabyAge);
        _unknown.Remove(found);
        var data = new SerchData(sea, _name.Text, kind, found.Sex, found.Age, found.Range, Game.Current.Clock.Now);
        await Scan(data, token);
        _downButton.Come();
        if (isFirst)
        {
            SoundLoader.PlayFromKey(E1763_SoundKey.kr_E1763_pong_05);
            await Wait.Seconds(ComeSeconds, token);
        }
        await _buttons.Press(E1763_SoundKey.kr_E1763_pong_05, isNew: isFirst, token, _downButton);
        SoundLoader.PlaySfxFromKey(E1763_SoundKey.d0262_04_smalldown);
        Node.IsSwitchedOn = false;
        return data;
    }

    private void Open(string kind)
    {
        _card.Clear();
        _whaleShark?.Node.Destroy();
        _whaleShark = Node.Figure(Animals.Get(kind), s_seaAt + new Vector2(0, -100), order: Order + 3, height: 210);
        _whaleShark.State.Set(0, "swim", loop: true);
        _name.Text = Game.Current.Locales.Text(GlobalStringKeyDefine.E1763_0);
        foreach (var part in new[] { _nameButton, _scanButton, _downButton, _beam })
            part.IsSwitchedOn = false;
        Node.IsSwitchedOn = true;
        Node.PopUp();
        _nameButton.Come();
    }

    /// <summary>Each press makes a new name, until the child likes one and scans.</summary>
    /// <param name="write">Makes it another one than all others have.</param>
    private async Task FindName(Func<string, string> write, bool isFirst, CancellationToken token)
    {
        if (isFirst)
            SoundLoader.PlayFromKey(E1763_SoundKey.kr_E1763_pong_02);
        var pressed = await _buttons.Press(E1763_SoundKey.kr_E1763_pong_02, isNew: isFirst, token, _nameButton);
        while (pressed == _nameButton)
        {
            // Never the same one twice in a row.
            _word = Game.Current.Random.Pick([.. s_adjectives.Where(word => word != _word)]);
            var name = Game.Current.Random.Pick(s_names);
            _name.Text = write($"{_word} {name}");
            _name.Node.Pulse();
            _whaleShark!.Node.Pulse();
            var explains = isFirst && !_scanButton.IsSwitchedOn;
            _scanButton.Come();
            // Whoever wants another one needn't hear the end of this one.
            using var untilNext = CancellationTokenSource.CreateLinkedTokenSource(token);
            Tell(untilNext.Token, explains ? [_word, name, E1763_SoundKey.kr_E1763_pong_03] : [_word, name]).Forget();
            pressed = await _buttons.GoOn(E1763_SoundKey.kr_E1763_pong_03, token, _scanButton, _nameButton);
            untilNext.Cancel();
        }
        _nameButton.IsSwitchedOn = _scanButton.IsSwitchedOn = false;
    }

    /// <summary>Says these lines one after the other, as long as the child doesn't go on.</summary>
    internal static async Task Tell(CancellationToken untilNext, params IReadOnlyList<string> lines)
    {
        foreach (var line in lines)
            await SoundLoader.Say(line, untilNext);
    }

    /// <summary>A ray of light goes over it, and then one line after the other is written and said.</summary>
    private async Task Scan(SerchData data, CancellationToken token)
    {
        var reach = new Vector2((s_sea.X / 2) - 30, 0);
        (_beam.IsSwitchedOn, _beam.LocalPosition) = (true, new(s_seaAt - reach, 0));
        SoundLoader.PlaySfxFromKey(E1763_SoundKey.e1763_scan);
        await _beam.MoveLocalTo(s_seaAt + reach, ScanSeconds).Finished(token);
        await _beam.MoveLocalTo(s_seaAt - reach, ScanSeconds).Finished(token);
        _beam.IsSwitchedOn = false;
        Write(0);
        await Wait.Seconds(Breath, token);
        Write(1);
        await Wait.Seconds(Breath, token);
        Write(2);
        await SoundLoader.Say(data.Sex is eSexType.Man ? E1763_SoundKey.IsMale : E1763_SoundKey.IsFemale, token);
        Write(3);
        Write(4);
        await SoundLoader.Say(data.SizeLine, token);
        SoundLoader.PlaySfxFromKey(E1763_SoundKey.e1763_complete);
        _whaleShark!.State.PlayOnce("greeting");
        await Wait.Seconds(Breath, token);

        void Write(int line)
        {
            SoundLoader.PlaySfxFromKey(E1763_SoundKey.e1763_text);
            _card.Write(data, line);
        }
    }

    private static readonly Picture s_water = Picture.Draw("window to the sea", s_sea.X, s_sea.Y, static p =>
    {
        var sea = Craft.Box(0, 0, s_sea.X, s_sea.Y, 36);
        p.Fill(sea, Color.Rgb(0x8FD0F0));
        p.Within(sea, static p =>
        {
            for (var i = 0; i < 4; i++)
                p.Fill(Shape.Polygon(new(-200 + (i * 130), 220), new(-130 + (i * 130), 220), new(-230 + (i * 130), -220), new(-340 + (i * 130), -220)), Color.White.WithAlpha(0.16f));
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -210), new(760, 130))), Color.Rgb(0xF2DFA8));
        });
    });

    private static readonly Picture s_beam = Picture.Draw("ray of the scanner", 60, s_sea.Y, static p =>
    {
        p.Fill(Craft.Box(0, 0, 60, s_sea.Y, 30), Colors.Green.WithAlpha(0.3f));
        p.Fill(Craft.Box(0, 0, 12, s_sea.Y, 6), Color.White);
    });
}

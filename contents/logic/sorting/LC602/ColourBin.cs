namespace Tovana.Contents.Logic.LC602;

/// <summary>A bin on wheels that is alive. It opens its lid for things of its own colour, and chews.</summary>
public sealed class ColourBin : SortPlace
{
    private const int LidOrder = 5, ThingOrder = 10, FrontOrder = 100;
    private const float WheelsApart = 116, WheelRadius = 34, JumpSeconds = 0.4f, FallSeconds = 0.15f, LidSeconds = 0.15f, ChewSeconds = 0.25f;
    private const float Open = 78, Talking = 26, JumpHeight = 120;

    private static readonly Vector2 s_mouth = new(0, -152);

    /// <summary>One of nearly the same colour, if there is one.</summary>
    public ColourBin? shade;

    /// <summary>Said to what belongs to <see cref="shade"/>.</summary>
    public string nearly = "";

    private BlinkingEyes _eyes = null!;
    private Node _lid = null!, _smile = null!, _frown = null!;
    private Chatter _chatter = null!;
    private Node[] _wheels = [];

    /// <summary>It stands on its place.</summary>
    public static ColourBin Add(Node parent, Color color, Vector2 at, float size, int order)
    {
        var bin = new Node($"bin {color}", parent) { LocalPosition = new(at.X, at.Y + (BinLook.Height * size), 0), LocalScale = new(size) }.Add<ColourBin>();
        var node = bin.Node;
        node.Area(new(BinLook.Width + 40, BinLook.Height + 80), new(0, (-BinLook.Height / 2) + 40));
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        Part(BinLook.Inside(color), default, 0);
        bin._lid = new Node("lid", node) { LocalPosition = new((-BinLook.Width / 2) - 10, 4, 0) };
        var lid = BinLook.Lid(color);
        bin._lid.Picture(lid, default, order: LidOrder);
        Part(BinLook.Front(color), default, FrontOrder);
        bin._eyes = BlinkingEyes.Add(node, new(0, -88), 58, FrontOrder + 1);
        (bin._smile, bin._frown) = (Part(BinLook.Mouth(isGlad: true), s_mouth, FrontOrder + 1), Part(BinLook.Mouth(isGlad: false), s_mouth, FrontOrder + 1));
        bin._frown.IsSwitchedOn = false;
        bin._chatter = node.Add<Chatter>(chatter => chatter.Move = bin.Clap);
        bin._wheels = [.. new[] { -1, 1 }.Select(side => Part(BinLook.Wheel(color), new(side * WheelsApart / 2, WheelRadius - BinLook.Height), FrontOrder + 2))];
        return bin;

        Node Part(Picture picture, Vector2 place, int part) => node.Picture(picture, place, order: part).Node;
    }

    /// <summary>Rolls so far to the right.</summary>
    public void Roll(float way, float seconds)
    {
        Node.MoveBy(new(way, 0), seconds).Ease(Ease.InOutQuad);
        foreach (var wheel in _wheels)
            wheel.SpinBy(-way / (WheelRadius * Node.LocalScale.X) * (180 / MathF.PI), seconds).Ease(Ease.InOutQuad);
    }

    public override async Task TakeIn(Node thing)
    {
        TurnLid(Open);
        thing.ScaleTo(thing.LocalScale * 0.7f, JumpSeconds);
        await thing.JumpTo(Node.Position + new Vector3(0, 60, 0), JumpHeight, JumpSeconds).Finished(Lifetime.Token);
        thing.SetParent(Node);
        foreach (var renderer in thing.FindAll<Renderer>())
            renderer.SortingOrder = ThingOrder;
        await thing.MoveLocalTo(new Vector3(0, -130, 0), FallSeconds).Ease(Ease.InQuad).Finished(Lifetime.Token);
        thing.IsSwitchedOn = false;
        TurnLid(0);
        Chew().Forget();
    }

    public override string WhyNot(Node thing) => shade is not null && shade.things.Contains(thing) ? nearly : base.WhyNot(thing);

    public override void Refuse()
    {
        base.Refuse();
        Node.PunchTurn(6);
    }

    /// <summary>It only has to say what it doesn't like.</summary>
    public override void Speak() => _chatter.Begin();

    /// <summary>Laughs with its lid, and doesn't stop.</summary>
    public override void Rejoice()
    {
        base.Rejoice();
        _eyes.Laugh(true);
        _lid.TurnLocalTo(Open / 3, LidSeconds).BackAndForth();
    }

    private async Task Chew()
    {
        SoundLoader.PlaySfxFromKey(LC602_SoundKey.eat);
        _eyes.Laugh(true);
        await Node.Pulse(new Vector2(1.07f, 0.93f), ChewSeconds, times: 3).Finished(Lifetime.Token);
        _eyes.Laugh(false);
    }

    private void Clap(float open)
    {
        _lid.LocalAngles = new(0, 0, open * Talking);
        (_smile.IsSwitchedOn, _frown.IsSwitchedOn) = (!_chatter.IsHeard, _chatter.IsHeard);
    }

    private void TurnLid(float degrees) => _lid.TurnLocalTo(degrees, LidSeconds);
}

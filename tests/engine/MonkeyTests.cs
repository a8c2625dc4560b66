using R3;

namespace Tovana.Engine.Tests;

/// <summary>
/// Whatever happens in a scene may change anything else in it, at any moment of the frame. Here chance decides what,
/// and the frame must always go on.
/// </summary>
public sealed class MonkeyTests : GameTests
{
    private const int Frames = 100, Crowd = 60;

    private static readonly Sprite s_sprite = new(Picture.Draw("dot", 40, 40, static p => p.Fill(Shape.Circle(20), Color.White)));
    private static readonly SkeletonData s_figure = new SkeletonBuilder("figure").Bone("root").Animation("wave", 0.1f, static _ => { }).Data;

    private readonly Action<Node>[] _tricks;
    private readonly Action<Node>[] _parts;
    private GameRandom _random = new(0);
    private int _left;

    public MonkeyTests()
    {
        _tricks =
        [
            static node => node.Destroy(),
            static node => node.DestroyNow(),
            static node => node.IsSwitchedOn ^= true,
            static node => node.Components[^1].Enabled ^= true,
            node => node.Copy(node.Parent),
            node => node.SetParent(Any() is var other && other.IsBelow(node) ? null : other),
            node => node.MoveTo(new Vector2(_random.Range(-500, 500), 0), 0.05f).OnComplete(PlayATrick),
            node => node.Find<UiRect>()?.Size = new(_random.Range(10, 900)),
            node => Game.Scenes.Unload(node.Scene),
            _ => Game.Scenes.Active = Game.Scenes.Create("next"),
        ];
        _parts =
        [
            node => node.Add<BoxCollider>(static box => (box.IsTrigger, box.Size) = (true, new(300, 300))).Entered.Subscribe(_ => PlayATrick()),
            static node => node.Add<Body>(),
            node => node.Add<SkeletonRenderer>(static view => view.Data = s_figure).State.Set(0, "wave", loop: true).Complete += _ => PlayATrick(),
            static node => node.Add<SpriteRenderer>(static renderer => (renderer.Sprite, renderer.Masking) = (s_sprite, Masking.Inside)),
            static node => node.Add<SortingGroup>(),
            node => node.Add<Canvas>().Panel(Color.White).Fill().Button(PlayATrick).Node.Add<CanvasCaster>(),
            node => node.Add<LineLayout>(static line => line.FitsWidth = true).Box().Resized += PlayATrick,
            node => node.Add<Imp>(imp => imp.Act = PlayATrick),
        ];
    }

    [Fact]
    public void TheFrameGoesOnWhateverIsChangedInIt()
    {
        using var surface = new BitmapSurface(96, 54);
        Game.Screen.Surface = surface;
        for (var seed = 0; seed < 40; seed++)
        {
            _random = new GameRandom(seed);
            for (var frame = 0; frame < Frames; frame++)
            {
                _left = 10;
                PlayATrick();
                Game.Input.Tap(new(_random.Range(0, 1920), _random.Range(0, 1080))).Forget();
                Game.Step(0.03f);
            }
        }
        // Whoever goes on with what he has just destroyed hears of it, and nobody else does.
        Assert.All(Failures, static line => Assert.Contains(nameof(DestroyedException), line.Text));
    }

    private Node[] All() => [.. Game.Scenes.All.SelectMany(static scene => scene.Roots.SelectMany(static root => root.Tree()))];

    private Node Any() => All() is { Length: > 0 } all ? _random.Pick(all) : new Node("first");

    private void PlayATrick()
    {
        if (_left-- <= 0)
            return;
        var node = Any();
        try
        {
            if (All().Length > Crowd)
                node.DestroyNow();
            else if (_random.Chance(0.5f))
                _random.Pick(_parts)(new Node("new", _random.Chance(0.3f) ? null : node) { LocalPosition = new(_random.Range(-300, 300), 0, 0) });
            else
                _random.Pick(_tricks)(node);
        }
        catch (Exception error) when (error is DestroyedException or ArgumentOutOfRangeException)
        {
            // One trick can take away what another one is just about.
        }
    }

    private sealed class Imp : Component, IPointerClick
    {
        public Action Act { get; set; } = static () => { };

        public void OnPointerClick(PointerEvent pointer) => Act();
        protected override void OnCreate() => Act();
        protected override void OnStart() => Act();
        protected override void OnUpdate() => Act();
        protected override void OnDisable() => Act();
        protected override void OnDestroy() => Act();
    }
}

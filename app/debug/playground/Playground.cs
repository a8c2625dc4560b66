using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Playground;

/// <summary>
/// A small game that needs nothing but the engine and the stock: things to drag, a list, a button, a friend who talks.
/// The first place to look when something seems wrong everywhere.
/// </summary>
public sealed class Playground : Component
{
    public const string SceneName = "Playground";

    private const float Ground = -330, ThingSize = 170, Gap = 230, BasketHeight = 330;

    private static readonly Vector2 s_basket = new(360, -250), s_first = new(-330, Ground);
    private static readonly string[] s_atFirst = ["red apple", "banana", "carrot"];

    private readonly List<PlaygroundThing> _things = [];
    private SkeletonRenderer _friend = null!;
    private SoundSource _voice = null!;
    private int _talks;

    private SoundStock Sounds => Game.Services.Get<SoundStock>();

    /// <summary>Whether the friend has said what to do, so that things may be moved.</summary>
    public bool IsOpen { get; private set; }

    public IReadOnlyList<PlaygroundThing> Things => _things;

    public static void AddTo(Game game) => game.Assets.Add(SceneName, static () => new SceneSource(SceneName, static _ => Build()), AssetLabels.Of(SceneName));

    /// <summary>Puts one more thing on the grass, in the place of the one that has lain there longest.</summary>
    public void Bring(string picture)
    {
        var place = _things.Count < s_atFirst.Length ? new(s_first.X + (_things.Count * Gap), s_first.Y) : _things[0].Home;
        if (_things.Count == s_atFirst.Length)
        {
            _things[0].Node.Destroy();
            _things.RemoveAt(0);
        }
        var thing = Node.Picture(Pictures.Get(picture), place, ThingSize, order: 20).Node;
        thing.Add<BoxCollider>(static box => (box.Size, box.IsTrigger) = (new(ThingSize * 1.2f), true));
        _things.Add(thing.Add<PlaygroundThing>(own => (own.Playground, own.Home) = (this, place)));
        thing.PunchScale(0.3f);
    }

    /// <summary>What lies over the basket stays in it.</summary>
    public bool Catches(Vector3 place) => Rect.Around(s_basket, new(420, 420)).Contains(new(place.X, place.Y));

    public void Put(PlaygroundThing thing)
    {
        var number = _things.Count(static one => one.IsInBasket);
        thing.Node.JumpTo(s_basket + new Vector2((number - 2) * 75, 60), 120, 0.4f);
        Play(Sounds.Effect($"drop {number}")).Forget();
        if (number == _things.Count)
            Say("Hooray! Everything is in the basket.", "dance").Forget();
    }

    protected override void OnCreate()
    {
        Backdrops.Park.AddTo(Node);
        Node.Picture(Stock.Things.Basket(depth: Depth.Back), s_basket, BasketHeight, order: 10);
        Node.Picture(Stock.Things.Basket(depth: Depth.Front), s_basket, BasketHeight, order: 30);
        _friend = Node.Figure(Cast.Bimo, new(-720, -430), 1.1f);
        _voice = Node.Add<SoundSource>(static source => source.Role = SoundRole.Voice);
        var canvas = UiNodes.Canvas(SceneName, parent: Node);
        canvas.SortingLayer = SortingLayers.Foreground;
        canvas.Image(new Sprite(Stock.Things.Button(Symbol.Again))).Place(Corner.TopLeft, new(110, -110), new(130)).Button(Begin);
        var menu = canvas.Panel(Color.White, 44, "Menu").Place(Corner.Right, new(-170, 0), new(240, 820));
        menu.HasShadow = true;
        PlaygroundMenu.AddTo(menu, Bring);
    }

    protected override void OnStart() => Begin();

    private static void Build()
    {
        SceneBasics.Add();
        new Node(SceneName).Add<Playground>();
    }

    private void Begin()
    {
        foreach (var thing in _things)
            thing.Node.Destroy();
        _things.Clear();
        foreach (var picture in s_atFirst)
            Bring(picture);
        Say("Put all of them into the basket!", "greeting").Forget();
    }

    /// <summary>Says a line; things can be moved when it is over, unless another line has begun.</summary>
    private async Task Say(string line, string gesture)
    {
        var talk = ++_talks;
        IsOpen = false;
        _friend.State.PlayOnce(gesture, "talk");
        var length = await Play(Sounds.Speech(line));
        await Wait.Seconds(length, Lifetime.Token);
        if (talk != _talks)
            return;
        _friend.State.Set(0, "idle", loop: true);
        IsOpen = true;
    }

    private async Task<float> Play(Task<SoundClip> sound)
    {
        var clip = await sound;
        if (_voice.Alive())
            _voice.PlayOnce(clip);
        return clip.Length;
    }
}

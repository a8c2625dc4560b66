/*
 * Plays lists of small works on a UlviWorker and shows fields that find components by node name.
 * The first piece drops an apple into a basket several times and offers the worker's controls; the
 * second combines works on parents, messages and input. In the third, the Sky component binds its
 * two fields when it is created and then switches the renderers they found.
 */
using Tovana.Modules.Ulvi.Common.FieldObjectBinder;

namespace Tovana.SchoolDebug.Kits;

public sealed class TT426Scene : KitScene
{
    private static readonly Vector3 s_basket = new(250, -60, 0);

    public override string Title => "Small works that play by themselves, and fields that find their things";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces => [("UlviWorker", ShowWorker), ("works with other things", ShowOthers), ("UlviFieldObject", ShowFields)];

    private static void ShowWorker(KitStage stage)
    {
        // The basket and the apple's move share s_basket, so the apple ends where the basket
        // stands.
        stage.Table.Picture(Pictures.Get("basket"), s_basket.AsVector2(), 260);
        var apple = stage.Table.Picture(Pictures.Get("red apple"), new(-250, -60), 150, order: 10).Node;
        var bimo = stage.Table.Figure(Cast.Bimo, new(600, -330), size: 0.9f);
        // The scale target is worked out once, when the list is built, so repeated rounds do not
        // shrink the apple further. UlviWorkRetry names its start by index; a work inserted ahead
        // of the first would change what index 0 means.
        var worker = stage.Table.Add<UlviWorker>(worker => (worker.playOnStart, worker.works) = (true,
        [
            new UlviWorkTransformMemorize(apple),
            new UlviWorkAlpha(apple, 1),
            new UlviWorkScale(apple, apple.LocalScale * 0.7f, 1) { IsSequential = false },
            new UlviWorkMovePosition(apple, s_basket, 1),
            new UlviWorkSpineAnimation(bimo.Node, "clear", duration: 1),
            new UlviWorkAlpha(apple, 0, 0.4f, waitOnEnd: true),
            new UlviWorkDelay(0.5f),
            new UlviWorkRetry(workIndex: 0, retryCount: 3),
        ]));
        stage.Text = "Three apples, then it holds.";
        stage.Button("play", worker.Play);
        stage.Button("from the start at once", () => worker.Replay());
        stage.Button("hold", worker.Pause);
        stage.Button("go on", worker.Resume);
        stage.Button("end", worker.Stop);
    }

    /// <summary>A ladybird gets on a leaf, is carried off, gets down and flies home; nothing can be touched meanwhile.</summary>
    private static void ShowOthers(KitStage stage)
    {
        var leaf = stage.Table.Picture(Pictures.Get("leaf fluttering in wind"), new(250, -60), 300).Node;
        var beetle = stage.Table.Picture(Pictures.Get("lady beetle"), new(-250, -200), 120, order: 10).Node;
        // An empty node at the beetle's starting point, turned by 20 degrees, which serves as the
        // target of the flight home.
        var home = new Node("home", stage.Table) { LocalPosition = new(-250, -200, 0), LocalAngles = new(0, 0, 20) };
        var sign = stage.Table.Picture(Pictures.Get("hourglass done"), new(250, 250), 120).Node;
        sign.IsSwitchedOn = false;
        sign.Add<Caller>().call = () => stage.Text = "It is on its way.";
        var fingers = stage.Game.Scenes.Find<EventSystem>()!;
        // The EventSystem belongs to the game's scenes and not to this stage. If the table goes
        // away before the last work has run, this turns touch on again.
        Disposable.Create(() => fingers.Enabled = true).AddTo(stage.Table);
        // The order matters: the sign is switched on before it gets its message, and the beetle
        // becomes the leaf's child before the leaf moves, so that it is carried along. It returns
        // to the table before flying home, and touch comes back last.
        stage.Table.Add<UlviWorker>(worker => (worker.playOnStart, worker.works) = (true,
        [
            new UlviWorkEventSystemEnable(false),
            new UlviWorkActive(sign, true),
            new UlviWorkSendMessage(sign, nameof(Caller.Tell)),
            new UlviWorkMoveOtherTransform(beetle, leaf, 1),
            new UlviWorkSetParent(beetle, leaf, worldPosStay: true),
            new UlviWorkMovePosition(leaf, new(500, 100, 0), 1),
            new UlviWorkSetParent(beetle, stage.Table, worldPosStay: true),
            new UlviWorkMoveOtherTransform(beetle, home, 1),
            new UlviWorkActive(sign, false),
            new UlviWorkEventSystemEnable(true),
        ]));
    }

    private static void ShowFields(KitStage stage)
    {
        // Even numbers give stars and odd ones moons, five of each, from x = -540 to 540. The
        // nodes are renamed because the fields search for exactly these names.
        for (var i = 0; i < 10; i++)
            stage.Table.Picture(Pictures.Get(i % 2 == 0 ? "star" : "crescent moon"), new((i - 4.5f) * 120, 0), 110).Node.Name = i % 2 == 0 ? "star" : "moon";
        // Added after the pictures, since OnCreate binds the fields to nodes that must already be
        // there.
        var sky = stage.Table.Add<Sky>();
        stage.Text = "Fields of a component have found five stars and five moons.";
        stage.Button("stars", () => sky.Switch(sky.Stars));
        stage.Button("moons", () => sky.Switch(sky.Moons));
    }

    private sealed class Caller : Component
    {
        public Action call = static () => { };

        public void Tell() => call();
    }

    private sealed class Sky : Component
    {
        private readonly UlviFieldObject<SpriteRenderer> _stars = new UlviFieldObject<SpriteRenderer>().SetFindName("star"), _moons = new UlviFieldObject<SpriteRenderer>().SetFindName("moon");

        public IReadOnlyList<SpriteRenderer> Stars => _stars.GetComponents();

        public IReadOnlyList<SpriteRenderer> Moons => _moons.GetComponents();

        public void Switch(IReadOnlyList<SpriteRenderer> things)
        {
            // Each renderer is inverted on its own, so a mixed set stays mixed.
            foreach (var thing in things)
                thing.Enabled = !thing.Enabled;
        }

        protected override void OnCreate() => UlviFieldObjectBinder.FieldObjectBinding(this);
    }
}

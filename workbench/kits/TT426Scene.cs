using Tovana.Modules.Ulvi.Common.FieldObjectBinder;

namespace Tovana.SchoolDebug.Kits;

public sealed class TT426Scene : KitScene
{
    private static readonly Vector3 s_basket = new(250, -60, 0);

    public override string Title => "Small works that play by themselves, and fields that find their things";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces => [("UlviWorker", ShowWorker), ("UlviFieldObject", ShowFields)];

    private static void ShowWorker(KitStage stage)
    {
        stage.Table.Picture(Pictures.Get("basket"), s_basket.AsVector2(), 260);
        var apple = stage.Table.Picture(Pictures.Get("red apple"), new(-250, -60), 150, order: 10).Node;
        var bimo = stage.Table.Figure(Cast.Bimo, new(600, -330), size: 0.9f);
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

    private static void ShowFields(KitStage stage)
    {
        for (var i = 0; i < 10; i++)
            stage.Table.Picture(Pictures.Get(i % 2 == 0 ? "star" : "crescent moon"), new((i - 4.5f) * 120, 0), 110).Node.Name = i % 2 == 0 ? "star" : "moon";
        var sky = stage.Table.Add<Sky>();
        stage.Text = "Fields of a component have found five stars and five moons.";
        stage.Button("stars", () => sky.Switch(sky.Stars));
        stage.Button("moons", () => sky.Switch(sky.Moons));
    }

    private sealed class Sky : Component
    {
        private readonly UlviFieldObject<SpriteRenderer> _stars = new UlviFieldObject<SpriteRenderer>().SetFindName("star"), _moons = new UlviFieldObject<SpriteRenderer>().SetFindName("moon");

        public IReadOnlyList<SpriteRenderer> Stars => _stars.GetComponents();

        public IReadOnlyList<SpriteRenderer> Moons => _moons.GetComponents();

        public void Switch(IReadOnlyList<SpriteRenderer> things)
        {
            foreach (var thing in things)
                thing.Enabled = !thing.Enabled;
        }

        protected override void OnCreate() => UlviFieldObjectBinder.FieldObjectBinding(this);
    }
}

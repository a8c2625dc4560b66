/*
 * Holds the scenes that are measured, each as a name and a function that builds it. Measure.Frames
 * calls that function in a new game it has entered, and runs the returned action before each step
 * of the game. So whatever an action does counts towards the frame, while building does not.
 * Scenes that need no push from outside return s_rest; many others share Grid to lay out their
 * nodes and Moving to shift them.
 */
using Tovana.Stock;

namespace Tovana.Bench;

/// <summary>What is measured.</summary>
internal static class Scenes
{
    /// <summary>
    /// The names below spell these numbers out as text, so change both together.
    /// </summary>
    private const int Many = 5000, Some = 1000;

    private static readonly Action s_rest = static () => { };

    /// <summary>
    /// Only the functions are made here; a scene's nodes come into being when its Build is called.
    /// The command line chooses scenes by a part of their names.
    /// </summary>
    public static IReadOnlyList<BenchScene> All { get; } =
    [
        new("5,000 moving sprites", static _ => Moving(Sprites(Many))),
        new("5,000 sprites changing order", static _ =>
        {
            var nodes = Sprites(Many);
            var frame = 0;
            return () =>
            {
                frame++;
                // Scatters the depths over 0 to 1008: in the first frame node 0 gets 802 and node
                // 1 gets 649. From frame to frame a depth falls by 207 or, below that, rises by
                // 802, so nodes keep overtaking each other. About five nodes share each depth.
                for (var i = 0; i < nodes.Length; i++)
                    nodes[i].LocalPosition = nodes[i].LocalPosition with { Z = (i * 7919 + frame * 104729) % 1009 };
            };
        }),
        new("5,000 sprites at rest", static _ =>
        {
            Sprites(Many);
            return s_rest;
        }),
        new("1,000 texts", static _ => Moving([.. Grid(Some, static node => node.Add<TextRenderer>(text => text.Text = "Hello"))])),
        new("100 figures", static _ =>
        {
            // Five rows of twenty, x from -850 to 860 and y from -450 to 270. Even ones dance, odd
            // ones walk.
            for (var i = 0; i < 100; i++)
                new Node("figure") { LocalPosition = new Vector3((i % 20 * 90) - 850, (i / 20 * 180) - 450, 0), LocalScale = new Vector3(0.4f) }
                    .Add<SkeletonRenderer>(view => view.Data = Cast.All[i % Cast.All.Count]).State.Set(0, i % 2 == 0 ? "dance" : "walk", loop: true);
            return s_rest;
        }),
        new("100 animals that go", static _ =>
        {
            string[] names = [.. Animals.Names];
            Node[] nodes = [.. Enumerable.Range(0, 100).Select(i =>
            {
                var node = new Node("animal") { LocalPosition = new Vector3((i % 20 * 90) - 850, (i / 20 * 180) - 450, 0), LocalScale = new Vector3(0.4f) };
                node.Add<SkeletonRenderer>(view => view.Data = Animals.Get(names[i % names.Length])).State.Set(0, "walk", loop: true);
                return node;
            })];
            return Moving(nodes);
        }),
        new("a film with four actors", static game =>
        {
            // The name given here is the one that the player opens below.
            Storyboard.Add(game, "film", static () =>
            {
                var story = new Storyboard(Backdrops.FairyLand);
                foreach (var (i, friend) in Cast.All.Take(4).Index())
                    story.Add(friend, (i * 300) - 450, size: 1.3f).Act("dance", "dance");
                story.At(60);
                return story;
            });
            var player = new Node("player").Add<VideoPlayer>();
            new Node("screen", UiNodes.Canvas("film", CanvasMode.Overlay).Node).Add<VideoImage>(screen => screen.Player = player).Fill();
            player.Loop = true;
            player.Open("film");
            // Play itself is the step, so it is called again before each frame.
            return player.Play;
        }),
        new("1,000 tweens", static _ =>
        {
            foreach (var node in Sprites(Some))
                node.MoveBy(new Vector2(100, 0), 1).BackAndForth();
            return s_rest;
        }),
        new("1,000 particles", static _ =>
        {
            var dot = Picture.Draw("dot", 16, 16, static painter => painter.Fill(Shape.Circle(8), Color.Rgb(0xFF6644)));
            new ParticleSettings { Looks = [dot], Bursts = [new(0, Some)], Speed = (5, 20), Spin = 90, Sway = 5, Life = 60 }.PlayAt(default);
            return s_rest;
        }),
        new("1,000 colliders", static _ => Moving([.. Grid(Some, static node =>
        {
            // Neighbours are 18 apart and the radius is 5, so the circles don't touch, and Moving
            // shifts them all alike.
            node.Add<Body>();
            node.Add<CircleCollider>(circle => (circle.Radius, circle.IsTrigger) = (5, true));
        })])),
        new("1,000 buttons", static _ =>
        {
            var grid = UiNodes.Canvas("buttons", CanvasMode.Overlay).Grid(40, new Vector2(40)).Fill();
            for (var i = 0; i < Some; i++)
                grid.Panel(Color.White, 8).Button();
            return s_rest;
        }),
    ];

    private static Node[] Sprites(int count)
    {
        // Drawn once and shared by all nodes.
        var ball = new Sprite(Picture.Draw("ball", 16, 16, static painter => painter.Fill(Shape.Circle(8), Color.Rgb(0xFF6644))));
        return Grid(count, node => node.Add<SpriteRenderer>(renderer => renderer.Sprite = ball));
    }

    /// <summary>
    /// A hundred in a row, 18 apart: 5,000 nodes reach from (-900, -450) to (882, 432).
    /// </summary>
    private static Node[] Grid(int count, Action<Node> fill) => [.. Enumerable.Range(0, count).Select(i =>
    {
        var node = new Node("node") { LocalPosition = new Vector3((i % 100 * 18) - 900, (i / 100 * 18) - 450, 0) };
        fill(node);
        return node;
    })];

    /// <summary>
    /// Moves all nodes to and fro without drifting away: 29 frames to the right, 30 to the left,
    /// and frame 60 brings them back to where they began.
    /// </summary>
    private static Action Moving(Node[] nodes)
    {
        var frame = 0;
        return () =>
        {
            var by = new Vector3(++frame % 60 < 30 ? 1 : -1, 0, 0);
            foreach (var node in nodes)
                node.LocalPosition += by;
        };
    }
}

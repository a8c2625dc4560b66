using System.Reflection;

namespace Tovana.Modules.Pabbo;

/// <summary>What things do by themselves, how they come, answer and follow: a short strip each.</summary>
public static class BehaviourSheet
{
    private const int Moments = 8, Columns = 6, Strips = 2;
    private const float Cell = 300, Drawn = 170, Names = 330, Seconds = 0.3f, Step = 1 / 30f;

    private static readonly MethodInfo s_add = typeof(BehaviourSheet).GetMethod(nameof(Add), BindingFlags.Static | BindingFlags.NonPublic)!;

    /// <summary>All that a thing can do by itself.</summary>
    public static IReadOnlyList<Type> Motions { get; } = Kinds(typeof(Motion));

    /// <summary>What can be seen on one thing; a camera that zooms and what falls from above take the whole screen.</summary>
    public static IReadOnlyList<Type> All { get; } =
        [.. Motions, .. Kinds(typeof(Way)).Except([typeof(PabboZoom), typeof(PabboChandelier)]), .. Kinds(typeof(Follower)), typeof(PabboOutline)];

    public static Picture Draw(string[] words)
    {
        var kinds = All.Where(kind => words.Length == 0 || words.Any(word => kind.Name.Contains(word, StringComparison.OrdinalIgnoreCase))).ToArray();
        var (game, rows) = (Game.Current, (kinds.Length + Columns - 1) / Columns);
        game.Screen.FixAspect((float)Columns / rows);
        new Node("camera").Add<Camera>(camera => (camera.Size, camera.Background) = (rows * Cell / 2, Color.Rgb(0xCDE7F5)));
        for (var i = 0; i < kinds.Length; i++)
            Show(kinds[i], new(((i % Columns) + 0.5f - (Columns / 2f)) * Cell, ((rows / 2f) - (i / Columns) - 0.5f) * Cell));
        var moments = Enumerable.Range(0, Moments).Select(_ => Look(game)).ToArray();
        var (lines, width) = ((kinds.Length + Strips - 1) / Strips, Names + (Moments * Drawn));
        return Picture.Draw("behaviours", Strips * width, lines * Drawn, p =>
        {
            for (var i = 0; i < kinds.Length; i++)
            {
                var (left, bottom) = (((i / lines) - (Strips / 2f)) * width, ((lines / 2f) - (i % lines) - 1) * Drawn);
                p.Text(kinds[i].Name, new Rect(left, bottom, Names, Drawn), new TextStyle { Size = 28, Color = Colors.Ink });
                for (var moment = 0; moment < Moments; moment++)
                    p.Draw(moments[moment], PartOf(i, rows), new Rect(left + Names + (moment * Drawn), bottom, Drawn, Drawn));
            }
        });
    }

    /// <summary>A thing that does this, on something that hangs askew.</summary>
    public static Component Show(Type kind, Vector2 at, Node? parent = null)
    {
        var holder = new Node("holder", parent) { LocalPosition = new(at, 0), LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, 0.3f) };
        var own = (Component)s_add.MakeGenericMethod(kind).Invoke(null, [holder.Picture(Pictures.Get("hibiscus"), Vector2.Zero, Cell * 0.55f).Node])!;
        if (own is Motion motion)
            motion.ON();
        else
            BehaviourExample.Begin(own, Moments * Seconds);
        return own;
    }

    /// <summary>The part of the screen in which a thing is.</summary>
    private static Rect PartOf(int thing, int rows) => new((float)(thing % Columns) / Columns, 1 - (((thing / Columns) + 1f) / rows), 1f / Columns, 1f / rows);

    private static Type[] Kinds(Type of) => [.. of.Assembly.GetTypes().Where(type => type.IsSubclassOf(of) && !type.IsAbstract).OrderBy(static type => type.Name)];

    private static T Add<T>(Node thing) where T : Component, new() => thing.Add<T>();

    /// <summary>The picture of a frame in which everything moves: between two frames all things rest.</summary>
    private static Texture Look(Game game)
    {
        for (var time = 0f; time < Seconds; time += Step)
            game.Step(Step);
        var picture = game.Screen.Capture();
        game.Step(Step);
        return picture.Result;
    }
}

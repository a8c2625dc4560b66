namespace Tovana.Contents.Math.MN509;

/// <summary>A line of monsters before a sign with their number.</summary>
public sealed class MN509_Line : Component
{
    private const float SignX = 560, FirstX = 400, Apart = 128, Speed = 300;

    /// <summary>From where they come to their places.</summary>
    private static readonly Vector3 s_far = new(1500, 0, 0);

    private SpriteRenderer _sign = null!;

    public MN509_Monster[] monsters = [];

    /// <summary>Shines around its sign as long as it can be touched.</summary>
    public SpriteRenderer mark = null!;

    public static MN509_Line Add(Node parent, IEnumerable<SkeletonData> looks, float ground, Color color, int order)
    {
        var node = new Node("line", parent) { LocalPosition = new(0, ground, 0) };
        var line = node.Add<MN509_Line>(own => own.monsters = [.. looks.Select((look, i) => MN509_Monster.Add(node, look, new(FirstX - (i * Apart), 0), order - i))]);
        var (left, right) = (FirstX - (line.monsters.Length * Apart), SignX + 120);
        node.Area(new(right - left, 290), new((left + right) / 2, 115));
        var sign = Things.Sign("", 230, color);
        line.mark = node.Picture(Things.Halo(222, 126, 24), new(SignX, 190), order: order - 11);
        line.mark.Color = Color.White.WithAlpha(0);
        line._sign = node.Picture(sign, new(SignX, 125), 290, order - 10);
        line._sign.Node.Words($"{line.monsters.Length}", new(0, 70), 118, Color.Rgb(0x6B4226), order - 9);
        return line;
    }

    /// <summary>Nobody has come yet.</summary>
    public void Hide()
    {
        foreach (var monster in monsters)
            monster.Node.LocalPosition -= s_far;
    }

    /// <summary>Shows its number: somebody is coming.</summary>
    public void Call() => _sign.Node.Pulse(1.15f);

    /// <summary>They come from the left, the first one first. Each sets off when its walk is asked for.</summary>
    /// <param name="before">How many have come before them: every other one is heard to step, the others hop.</param>
    public IEnumerable<Task> Come(int before) => monsters.Select((monster, i) =>
        Arrive(monster, monster.Node.Position + s_far, (before + i) % 2 == 0 ? MN509_SoundKey.mn509_05_linestep01_03 : MN509_SoundKey.mn509_05_linestep02_03));

    public void Play(string animation)
    {
        foreach (var monster in monsters)
            monster.PlayAnim(animation);
    }

    /// <summary>Its sign turns pale: it stays behind.</summary>
    public void Lose() => _sign.ColorTo(Color.Rgb(0xA9ABB8), 0.5f);

    private static async Task Arrive(MN509_Monster monster, Vector3 place, string step)
    {
        await monster.Go(place, Gait.Walk, Speed);
        SoundLoader.PlaySfxFromKey(step);
    }
}

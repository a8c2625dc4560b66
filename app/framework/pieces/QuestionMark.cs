using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Asks who or what is missing at its place.</summary>
public sealed class QuestionMark : Component
{
    private const float GoSeconds = 0.35f;

    private SkeletonRenderer _sign = null!;

    internal static QuestionMark Add(Node parent, Vector2 at, float height, Color color, int order)
    {
        var sign = parent.Figure(Rigs.Prop(Things.Numeral("?", color), height), at, order: order);
        sign.Node.IsSwitchedOn = false;
        return sign.Node.Add<QuestionMark>(mark => mark._sign = sign);
    }

    /// <summary>It pops up, and bobs.</summary>
    public void Ask()
    {
        Node.IsSwitchedOn = true;
        Bob("appear");
    }

    /// <summary>It says no, and bobs on.</summary>
    public void Shake() => Bob("wrong");

    /// <summary>It shrinks and goes: the answer is there.</summary>
    public async Task Go()
    {
        var going = _sign.State.Set(0, "disappear", loop: false);
        going.TimeScale = going.Animation!.Length / GoSeconds;
        await Wait.Seconds(GoSeconds, Lifetime.Token);
        Node.IsSwitchedOn = false;
    }

    private void Bob(string first)
    {
        _sign.State.Set(0, first, loop: false);
        _sign.State.Add(0, "fly", loop: true);
    }
}

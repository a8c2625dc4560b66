namespace Tovana.Contents.Math.MO528.Scripts;

/// <content>Which dots the child means, however it shows them.</content>
public sealed partial class MO528_Stage
{
    /// <summary>Whoever draws a way with a finger has chosen the dot where it begins, and the last one on it.</summary>
    private void Connect(MO528_ClickItem from, IReadOnlyList<Vector3> way)
    {
        if (Interact is not { CanInteract: true })
            return;
        var met = way.SelectMany(place => quizItemObjList.Where(dot => dot != from && dot.Node.Get<Collider>()!.Contains(place.AsVector2()))).LastOrDefault();
        Choose(from);
        _next = met;
    }
}

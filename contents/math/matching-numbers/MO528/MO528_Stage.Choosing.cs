namespace Tovana.Contents.Math.MO528.Scripts;

/// <content>Which dots the child means, however it shows them.</content>
public sealed partial class MO528_Stage
{
    private void Remember(MO528_ClickItem dot)
    {
        if (Interact is { CanInteract: false } && _selectItemList.Count == 1 && !dot.selectOn)
            _next = dot;
    }

    private void Touch(MO528_ClickItem dot)
    {
        if (!dot.selectOn)
        {
            Choose(dot);
            return;
        }
        // A right one stays: the other one goes with it.
        if (Interact is { CanInteract: true } && !IsBegun)
            PutBack(dot).Forget();
    }

    /// <summary>Whoever draws a way with a finger has chosen the dot where it begins, and the last one on it.</summary>
    private void Connect(MO528_ClickItem from, IReadOnlyList<Vector3> way)
    {
        if (Interact is not { CanInteract: true })
            return;
        var others = quizItemObjList.Where(dot => dot != from).ToArray();
        var met = way.SelectMany(place => others.Where(dot => dot.Node.Get<Collider>()!.Contains(place.AsVector2()))).ToArray();
        _passed.Clear();
        _passed.AddRange(met.Where(dot => dot != met[^1]));
        Choose(from);
        if (met is not [.., var to])
            return;
        Remember(to);
        Choose(to);
    }

    /// <summary>Whether the child has gone over every dot there is, and chosen none.</summary>
    private bool HasPassedAll => !quizItemObjList.Except(_selectItemList.Union(_passed)).Any();

    /// <summary>A second touch takes a dot back, and the way begins anew. Whoever takes four and four for eight hears that there is only one four.</summary>
    private async Task PutBack(MO528_ClickItem dot)
    {
        if (2 * dot.number == number)
            SoundLoader.PlayFromKey(MO528_SoundKey.OnlyOne.Of(dot.number));
        Interact!.CanInteract = false;
        SoundLoader.PlaySfxFromKey(MO528_SoundKey.back);
        dot.selectOn = false;
        _selectItemList.Clear();
        await FlyBack();
        LetGoOn();
    }
}

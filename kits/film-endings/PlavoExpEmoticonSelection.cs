using Tovana.Common.Utils.Lecture;

namespace Tovana.Modules.Common.Plavo.Lecture.Exp;

/// <summary>Asks how the child feels about it, with faces to choose from. Every face is right.</summary>
public sealed class PlavoExpEmoticonSelection : Component, IKnowsNextMoves
{
    private const float FaceSize = 176, Margin = 36, GatherSeconds = 0.5f, FadeSeconds = 0.2f, ShrinkSeconds = 0.3f, JoySeconds = 0.6f;

    /// <summary>The bubble, and the faces on it.</summary>
    public Image bgTransform = null!;
    public IReadOnlyList<SkeletonGraphic> emoticons = [];

    private int? _chosen;

    /// <summary>Told at once which face was chosen.</summary>
    public event Action<int>? OnEmoticonSelectEvent;

    /// <summary>Puts one over everything that lies below this order. It waits out of sight.</summary>
    /// <param name="at">Its middle: whoever asks shall be seen.</param>
    public static PlavoExpEmoticonSelection Add(Node parent, IReadOnlyList<Picture> faces, Vector2 at = default, int order = 60)
    {
        var canvas = UiNodes.Canvas("Emoticons", order: order, parent: parent);
        canvas.SortingLayer = SortingLayers.Foreground;
        var panel = canvas.Panel(Color.White, (FaceSize + Margin) / 2).Place(new(0.5f), at, SizeFor(faces.Count));
        canvas.Node.IsSwitchedOn = false;
        return canvas.Node.Add<PlavoExpEmoticonSelection>(own => (own.bgTransform, own.emoticons) = (panel, [.. faces.Select((face, i) =>
            new Node(face.Name, panel.Node).Add<SkeletonGraphic>(graphic => graphic.Data = Rigs.Prop(face, FaceSize)).Place(new(0.5f), PlaceOf(i, faces.Count), new(FaceSize)))]));
    }

    public Tween Show()
    {
        _chosen = null;
        Node.IsSwitchedOn = true;
        // Only the chosen one was left the last time.
        bgTransform.Rect.Size = SizeFor(emoticons.Count);
        foreach (var (i, face) in emoticons.Index())
        {
            face.Place(new(0.5f), PlaceOf(i, emoticons.Count), new(FaceSize));
            face.Color = face.Color.WithAlpha(1);
            face.State.Set(0, "idle", loop: true);
        }
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0162_02_maptile_02);
        return bgTransform.Node.Appear();
    }

    public void Hide() => Node.IsSwitchedOn = false;

    /// <summary>Comes with the question, is a turn of its own, and ends when the child has chosen, while that face is still glad. Gives its number.</summary>
    /// <param name="question">The key of what is asked.</param>
    public async Task<int> Ask(string question, CancellationToken token) => (await AskFor(question, float.PositiveInfinity, token))!.Value;

    /// <summary>Asks in the same way, but not longer than so many seconds. Gives null where nobody has chosen.</summary>
    public async Task<int?> AskFor(string question, float seconds, CancellationToken token)
    {
        var stage = Node.FindAbove<StageBase>()!;
        Show();
        stage.GiveTask(question);
        await await Task.WhenAny(Wait.Until(() => _chosen is not null, token), Wait.Seconds(seconds, token));
        stage.CloseTurn();
        if (_chosen is null)
            Hide();
        else
            stage.Hit();
        return _chosen;
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _chosen is not null || !Node.IsActive ? [] : [new Move.Tap(emoticons[0].Node)];

    protected override void OnCreate()
    {
        foreach (var (i, face) in emoticons.Index())
        {
            face.Button(() => OnEmoticonClick(i));
            // Some give the face to whoever asks.
            face.Node.Add<DragEventObject>().OnEndDragEvent += (_, _) => OnEmoticonClick(i);
        }
    }

    private static Vector2 PlaceOf(int face, int faces) => new((face - ((faces - 1) / 2f)) * (FaceSize + Margin), 0);

    private static Vector2 SizeFor(int faces) => new((faces * (FaceSize + Margin)) + Margin, FaceSize + (2 * Margin));

    private void OnEmoticonClick(int index)
    {
        // A finger that still holds a face when the time is over lets go of it.
        if (_chosen is not null || !Node.IsActive)
            return;
        _chosen = index;
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0262_01_waterpop);
        PlaySelectAnimationAndHide(index).Forget();
        OnEmoticonSelectEvent?.Invoke(index);
    }

    /// <summary>The others go, and the chosen one jumps for joy.</summary>
    private async Task PlaySelectAnimationAndHide(int index)
    {
        var life = Lifetime.Token;
        foreach (var (i, face) in emoticons.Index())
        {
            face.Rect.MoveXTo(0, GatherSeconds);
            if (i != index)
                face.FadeTo(0, FadeSeconds);
        }
        await bgTransform.Rect.SizeTo(SizeFor(1), GatherSeconds).Finished(life);
        for (var i = 0; i < 2; i++)
            await emoticons[index].Node.Pulse(1.2f, JoySeconds).Finished(life);
        await bgTransform.Node.ScaleTo(0, ShrinkSeconds).Ease(Ease.InBack).Finished(life);
        Hide();
    }
}

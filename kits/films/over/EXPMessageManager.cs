namespace Tovana.Contents.EXP.Message;

/// <summary>
/// A telephone on which friends write to each other. Since the child can't read yet, they write in pictures, and each message is said by
/// whoever sends it.
/// </summary>
public sealed class EXPMessageManager : Component
{
    private const float Width = 620, Height = 880, Edge = 22, Step = 196, Top = 300, Lowest = -330, TypingSeconds = 1, ScrollSeconds = 0.3f, SecondsToLook = 3;
    private const int Order = 20;

    private static readonly Color s_frame = Color.Rgb(0x3B3A5A), s_paper = Color.Rgb(0xDDEBF7);

    private readonly List<EXPMessageSlot> _slots = [];
    private Node _grid = null!;
    private float _finger;

    /// <summary>Dots at the end of the list, as long as somebody writes.</summary>
    private EXPMessageSlot? _balloon;

    /// <summary>What is heard when a message comes, and when one goes.</summary>
    public string recieveKey = Mission_SoundKey.e0261_01_recieve_02, sendKey = Mission_SoundKey.e0261_02_send_02;

    /// <summary>So many seconds after a friend's message has come it is heard, and as many later it is said; at 0 it comes with its sound.</summary>
    public float pauseSeconds;

    /// <summary>So many seconds after its sound a message is said.</summary>
    public float secondsToWords = ScrollSeconds;

    /// <summary>So long somebody writes at least, and what was said last can be looked at; at 0 messages follow each other at once.</summary>
    public float typingSeconds = TypingSeconds;

    /// <summary>What was written last, to be touched.</summary>
    public Node Newest => _slots[^1].Node;

    /// <summary>Puts it into a stage, or over a film. It is out of sight until <see cref="Show"/>.</summary>
    public static EXPMessageManager Add(Node parent, Vector2 at = default)
    {
        var node = new Node("messages", parent, active: false) { LocalPosition = new(at, 0) };
        node.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, Order));
        node.Picture(Phone, Vector2.Zero, Height);
        node.Add<SpriteMask>(static mask => mask.Sprite = new Sprite(Screen));
        var chat = node.Add<EXPMessageManager>();
        chat._grid = new Node("list", node);
        node.Area(new(Width, Height));
        var touch = node.Add<DragEventObject>();
        touch.OnBeginDragEvent += (pointer, _) => chat._finger = pointer.WorldPosition.Y;
        touch.OnDragEvent += (pointer, _) => chat.Pull(pointer.WorldPosition.Y);
        return chat;
    }

    /// <summary>Comes up, without any messages.</summary>
    public void Show()
    {
        MessageAllHide();
        Exp_TweenAni.ObjectShowTween(Node);
    }

    public void MessageAllHide()
    {
        _slots.ForEach(static slot => slot.Node.Destroy());
        _slots.Clear();
        _balloon = null;
        _grid.LocalPosition = default;
    }

    /// <summary>Shows that somebody is writing, until a message comes: a friend at the left, or the child, while it thinks, at the right.</summary>
    public void ShowBalloon(EXPMessageSlot.Anchor anchor)
    {
        HideBalloon();
        _balloon = Place(EXPMessageSlot.Add(_grid, anchor, [EXPMessageSlot.Dots]));
    }

    /// <summary>Adds a message below the others; ends when it has been said, and looked at.</summary>
    /// <param name="anchor">Whether it comes, or is sent from this telephone.</param>
    /// <param name="line">What it says.</param>
    /// <param name="token">Ends it early.</param>
    /// <param name="pictures">What it shows.</param>
    public async Task OnAddItem(EXPMessageSlot.Anchor anchor, string line, CancellationToken token, params IReadOnlyList<Picture> pictures) =>
        await Wait.Seconds(MathF.Max(line.Length > 0 ? 0 : SecondsToLook, await Begin(anchor, line, token, pictures)), token);

    /// <summary>The same where it asks for something: ends with its first word. Gives how long it is.</summary>
    public async Task<float> Begin(EXPMessageSlot.Anchor anchor, string line, CancellationToken token, params IReadOnlyList<Picture> pictures)
    {
        if (typingSeconds > 0 && _balloon?.anchorType != anchor)
        {
            ShowBalloon(anchor);
            await Wait.Seconds(typingSeconds, token);
        }
        HideBalloon();
        Place(EXPMessageSlot.Add(_grid, anchor, pictures));
        var pause = anchor == EXPMessageSlot.Anchor.Left ? pauseSeconds : 0;
        if (pause > 0)
            await Wait.Seconds(pause, token);
        SoundLoader.PlayFromKey(anchor == EXPMessageSlot.Anchor.Left ? recieveKey : sendKey);
        await Wait.Seconds(MathF.Max(secondsToWords, pause), token);
        return SoundLoader.PlayFromKey(line);
    }

    private void HideBalloon()
    {
        if (_balloon is not { } balloon)
            return;
        _slots.Remove(balloon);
        balloon.Node.Destroy();
        _balloon = null;
    }

    /// <summary>They stand from the top down; when there is no room below, the list moves up.</summary>
    private EXPMessageSlot Place(EXPMessageSlot slot)
    {
        var y = Top - (_slots.Count * Step);
        slot.Node.LocalPosition = slot.Node.LocalPosition with { Y = y };
        _slots.Add(slot);
        Game.Tweens.Kill(_grid);
        _grid.MoveLocalYTo(MathF.Max(0, Lowest - y), ScrollSeconds);
        slot.Show();
        return slot;
    }

    /// <summary>The child can look once more at what was written before; the next message brings the list back.</summary>
    private void Pull(float finger)
    {
        Game.Tweens.Kill(_grid);
        var y = _grid.LocalPosition.Y + finger - _finger;
        _grid.LocalPosition = _grid.LocalPosition with { Y = Math.Clamp(y, 0, MathF.Max(0, Lowest - Top + ((_slots.Count - 1) * Step))) };
        _finger = finger;
    }

    private static Picture Phone { get; } = Picture.Draw("telephone with messages", Width, Height, static p =>
    {
        p.Fill(Craft.Box(0, 0, Width, Height, 80), s_frame);
        p.Fill(Craft.Box(0, 0, Width - (2 * Edge), Height - (2 * Edge), 60), s_paper);
        p.Fill(Craft.Box(0, (Height / 2) - 44, 130, 20, 10), s_frame);
    });

    private static Picture Screen { get; } = Picture.Draw("screen of a telephone", Width, Height, static p => p.Fill(Craft.Box(0, 0, Width - (2 * Edge), Height - (2 * Edge), 60), Color.White));
}

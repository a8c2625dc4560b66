namespace Tovana.Modules.Common.BrovanBase;

/// <summary>A telephone that rings until the child answers it. One sees who calls.</summary>
public sealed class IncomingCall : Component, IShowsOnCard
{
    private const float ShakesEvery = 2, TallestCaller = 560, WidestCaller = 440, Feet = -190, LowestMiddle = 60, Highest = 370;

    private static readonly Vector2 s_size = new(560, 880);
    private static readonly Color s_frame = Color.Rgb(0x3B3A5A), s_green = Color.Rgb(0x35B968);

    /// <summary>So long one sees it before it rings.</summary>
    public float ringsAfter;

    /// <summary>So long it only rings before it can be answered.</summary>
    public float ringsAlone = 0.5f;

    /// <summary>So long after the first word the button comes.</summary>
    public float speaksAlone = 0.5f;

    private FilmButton _answer = null!;
    private float _lastShake;

    /// <summary>Many lectures begin with a call; a card shows what it is about.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    Node? IShowsOnCard.OnCard => null;

    /// <param name="caller">Who is seen on it.</param>
    /// <param name="wall">The colour behind the caller.</param>
    public static IncomingCall Add(Node parent, SkeletonData caller, Color wall)
    {
        var call = new Node("call", parent, active: false) { LocalPosition = new(0, 0, 0) }.Add<IncomingCall>();
        call.Node.Picture(Phone(wall), Vector2.Zero, s_size.Y);
        call.Node.Area(s_size);
        var size = MathF.Min(2, MathF.Min(TallestCaller / caller.Bounds.Height, WidestCaller / caller.Bounds.Width));
        // Hats reach higher than heads, and have to fit in, too.
        var look = caller.ToSprite();
        size = MathF.Min(size, (Highest - Feet) / (look.Picture!.Size.Y * (1 - look.Pivot.Y)));
        call.Node.Figure(caller, new(-caller.Bounds.Center.X * size, MathF.Max(Feet, LowestMiddle - (caller.Bounds.Center.Y * size))), size, order: 1);
        call.Node.Picture(Bar(), new(0, -293), 250, order: 2);
        call._answer = FilmButton.Add(call.Node, Answer(), new(0, -285), 210, Mission_SoundKey.t0002_02_touch, order: 3);
        // Whoever touches the caller has answered, too.
        call._answer.Node.Area(s_size, new(0, 285));
        return call;
    }

    /// <summary>Rings, says what to do, and ends when the child has answered.</summary>
    public async Task Take(string task, CancellationToken token)
    {
        Exp_TweenAni.ObjectShowTween(Node);
        await Wait.Seconds(ringsAfter, token);
        var ring = SoundLoader.PlaySfxLoopFromKey(Mission_SoundKey.t0002_01_phonebellloop);
        try
        {
            await Wait.Seconds(ringsAlone, token);
            SoundLoader.PlayFromKey(task);
            if (!await IsTouched(task, token))
                await _answer.Press(token, task);
        }
        finally
        {
            if (ring.Alive())
                ring.Destroy();
        }
        Exp_TweenAni.ObjectHideTween(Node);
    }

    /// <summary>Who touches the caller needn't wait for the button.</summary>
    private async Task<bool> IsTouched(string task, CancellationToken token)
    {
        var (stage, end, isTouched) = (Node.FindAbove<StageBase>()!, Game.Clock.Time + speaksAlone, false);
        stage.OpenTurn(task);
        using (Node.GetOrAdd<ClickableObject>().Listen(() => stage.Interact is { CanInteract: true }, _ => isTouched = true))
            await Wait.Until(() => isTouched || Game.Clock.Time >= end, token);
        if (!isTouched)
            return false;
        stage.Interact!.ClickInteraction();
        SoundLoader.StopNarration();
        stage.CloseTurn();
        stage.Hit();
        _answer.Go();
        return true;
    }

    protected override void OnUpdate()
    {
        if (Game.Clock.Time - _lastShake < ShakesEvery)
            return;
        _lastShake = (float)Game.Clock.Time;
        Node.PunchTurn(3, 0.6f, 8);
    }

    private static Picture Phone(Color wall) => Picture.Draw($"calling phone {wall}", s_size.X, s_size.Y, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, s_size), 80), s_frame);
        p.Fill(Shape.Box(Rect.Around(default, s_size - new Vector2(44)), 60), wall);
        p.Fill(Shape.Box(Rect.Around(new(0, 390), new(130, 22)), 11), s_frame);
    });

    private static Picture Bar() => Picture.Draw("calling bar", s_size.X - 44, 250, static p =>
        p.Fill(Shape.Box(Rect.Around(default, new(s_size.X - 44, 250)), 60), s_frame.WithAlpha(0.92f)));

    private static Picture Answer() => Pictures.Get("telephone receiver").Silhouette(Color.White).On(
        Picture.Draw("green button", 210, 210, static p => p.Solid(Shape.Circle(105), s_green)), new(120));
}

namespace Tovana.Contents.Math.MS603.Scripts;

/// <summary>The child finds the angles in things that open: in all of them at once, or one after the other, each seen from near.</summary>
public sealed class MS603_Stage : AskingStage, IKnowsNextMoves
{
    private const float DrawSeconds = 1, NearSize = 350, CallAfter = 0.5f, SwellSeconds = 1, SnapSeconds = 0.5f, RestSeconds = 2;
    private const int LastSnaps = 7;

    public List<MS603_ClickItem> items = [];

    /// <summary>Whether one thing after the other is looked at.</summary>
    public bool comesNear;

    /// <summary>The keys of what is said first and last, if anything is said then.</summary>
    public string opening = "", ending = "";

    private IEnumerable<MS603_ClickItem> Open => items.Where(static item => !item.ClickOn);

    protected override bool IsAllRight => true;

    protected override Task Run()
    {
        foreach (var item in items)
            foreach (var part in new[] { item.Node, item.blades, item.ring }.OfType<Node>())
                WhenTapped(part, () => Touch(item).Forget()).ClickPredicate += (_, _) => !item.ClickOn;
        return comesNear ? ShowNext(opening) : ShowAll();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract ? Open.Select(static item => new Move.Tap(item.ring ?? item.Node)) : [];

    /// <summary>Step by step, in all of them at once.</summary>
    private async Task ShowAll()
    {
        await Pause(0.3f);
        SoundLoader.PlaySfxFromKey(MS603_SoundKey.lineOn);
        items.ForEach(static item => item.angle.DrawFirst(DrawSeconds));
        await Say(opening);
        items.ForEach(static item => item.angle.DrawSecond(DrawSeconds));
        await Say(MS603_SoundKey.narr_1);
        await Pause(0.5f);
        items.ForEach(static item => item.angle.Fill(DrawSeconds / 2));
        task = MS603_SoundKey.narr_2;
        GiveTask(task);
    }

    /// <summary>Goes near the next thing, and draws its angle.</summary>
    private async Task ShowNext(string line)
    {
        if (line.Length > 0)
        {
            await Say(line);
            await Pause(0.5f);
        }
        var item = Open.First();
        var area = item.Node.Get<Collider>()!.Bounds.Center;
        await GoTo(area, NearSize);
        SoundLoader.PlaySfxFromKey(MS603_SoundKey.lineOn);
        item.angle.DrawFirst(DrawSeconds);
        await Pause(DrawSeconds);
        item.angle.DrawSecond(DrawSeconds);
        await Pause(DrawSeconds);
        item.angle.Fill(DrawSeconds / 2);
        task = item.task.Length > 0 ? item.task : item == items[0] ? MS603_SoundKey.FindFirst : MS603_SoundKey.FindNext;
        GiveTask(task);
    }

    private async Task Touch(MS603_ClickItem item)
    {
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(MS603_SoundKey.success);
        Node.Effect(Particles.Clear, order: 70).PlayOnce(item.angle.Node.Position);
        // The child may have found it before it was shown.
        item.angle.DrawFirst(SnapSeconds);
        item.angle.DrawSecond(SnapSeconds);
        item.angle.Fill(SnapSeconds);
        // An animal calls when the sound of the right answer is over.
        item.Snap(comesNear ? 0 : CallAfter);
        if (!comesNear && Open.Any())
        {
            ReopenTurn();
            return;
        }
        // The last animal calls to the end.
        if (!comesNear)
            await Pause(RestSeconds);
        await Say(item.about);
        if (comesNear)
            await GoTo(Vector2.Zero, Screen.Height / 2);
        await (Open.Any() ? ShowNext("") : End());
    }

    /// <summary>The view goes there as evenly as a train.</summary>
    private Task GoTo(Vector2 place, float size)
    {
        var camera = Game.Screen.MainCamera!;
        camera.ZoomTo(size, DrawSeconds).Ease(Ease.Linear);
        return camera.Node.MoveTo(place, DrawSeconds).Ease(Ease.Linear).Finished(Visit);
    }

    private async Task End()
    {
        if (ending.Length > 0)
            foreach (var item in items)
                item.Node.Pulse(1.08f, SwellSeconds, 2);
        await (ending.Length > 0 ? Say(ending) : Pause(1));
        foreach (var item in items)
            item.Snap(times: LastSnaps);
        if (ending.Length > 0)
            await Pause(SnapSeconds);
        await MS603_Clear.Play(Node, Visit);
        CompleteStage();
    }
}

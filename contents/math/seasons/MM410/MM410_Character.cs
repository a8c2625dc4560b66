namespace Tovana.Contents.Math.MM410;

/// <summary>Somebody in the snow, who leaves a track on the way, also in the child's hand: a sledge a broad one, skates a thin one, and feet one in between.</summary>
public sealed class MM410_Character : ItemFriend
{
    public MM410_SkateArea skateArea = null!;
    public TrailRenderer trail = null!;

    /// <summary>Looks the way it goes.</summary>
    public void Face(Vector3 goal) => Figure.Skeleton.ScaleX = goal.X < Node.Position.X ? -1 : 1;

    /// <summary>Holds on while it slides or skates, and stands as before when that is over.</summary>
    public void Ride(bool isOn)
    {
        LeaveTrack(isOn);
        Figure.Feel(isOn ? Mood.Glad : Mood.Calm);
        // Whoever is tapped on the way goes on like that.
        Reaction.idleAniKey = (isOn ? Item?.Ride : Item?.Idle) ?? "idle";
        Figure.State.Set(0, Reaction.idleAniKey, loop: true);
    }

    protected override void Dress(bool isInWater)
    {
        base.Dress(isInWater);
        if (MM410_SlidingArea.CanSlidingItem(Item) || MM410_SkateArea.CanSkateItem(Item))
            Figure.Wear(Things.Helmet());
        else
            Figure.Skeleton.FindSlot("hat")!.Undress();
        trail.StartWidth = trail.EndWidth = MM410_SkateArea.CanSkateItem(Item) ? 6 : MM410_SlidingArea.CanSlidingItem(Item) ? 30 : 16;
        if (IsBusy || skateArea.Has(this))
            Ride(true);
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        skateArea.RemoveCharacter(this);
        base.OnBeginDragContents(pointer);
        LeaveTrack(true);
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        base.OnEndDragContents(pointer);
        LeaveTrack(false);
        SkateOn().Forget();
    }

    /// <summary>Who was only touched, by a finger that trembled, goes on skating.</summary>
    private async Task SkateOn()
    {
        await Wait.NextFrame(Lifetime.Token);
        if (!IsDragging && !IsGoingHome && skateArea.CanSkate(this))
            skateArea.AddCharacter(this);
    }

    private void LeaveTrack(bool isOn)
    {
        if (isOn)
            trail.Clear();
        trail.IsEmitting = isOn;
    }
}

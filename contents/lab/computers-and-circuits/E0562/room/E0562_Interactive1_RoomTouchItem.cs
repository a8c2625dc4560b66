namespace Tovana.Contents.Exp.E0562;

/// <summary>A piece of furniture. When it has opened, one sees from near what is in it.</summary>
public sealed class E0562_Interactive1_RoomTouchItem : Component
{
    private const float OpenSeconds = 0.7f, SecondsToSee = 0.5f, CloseSeconds = 0.3f;
    private const int EdgeTrack = 1;

    public SkeletonRenderer figure = null!;
    public string sound = "";

    /// <summary>The view into it.</summary>
    public Node view = null!;

    /// <summary>The part of a computer that lies in it, if any.</summary>
    public E0562_Interactive1_Inside? inside;

    /// <summary>Its edge lights up again and again while the child may open it.</summary>
    public void Shine(bool isOffered)
    {
        if (isOffered)
            figure.State.Set(EdgeTrack, "outline", loop: true);
        else
            figure.State.SetEmpty(EdgeTrack);
    }

    public async Task Open(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(sound);
        figure.State.PlayOnce("open", then: "opened");
        await Wait.Seconds(OpenSeconds + SecondsToSee, token);
        view.IsSwitchedOn = true;
        await view.PopUp().Finished(token);
    }

    /// <summary>Back in the room it is closed again.</summary>
    public async Task Close(CancellationToken token)
    {
        figure.State.Set(0, "closed", loop: true);
        await view.ScaleTo(0, CloseSeconds).Ease(Ease.InBack).Finished(token);
        view.IsSwitchedOn = false;
    }
}

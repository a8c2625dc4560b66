namespace Tovana.Modules.Maps;

/// <content>What comes of an answer. At the goal there is something to be glad about, and both neighbours are named.</content>
public partial class TravelStage
{
    private const float SecondsApart = 3, NeighboursInSight = 640;

    /// <summary>
    /// How long after its line the neighbour with less is named, and the one with more, so that the child can say it first; and how long one sees each
    /// before the next line.
    /// </summary>
    protected virtual (float ToLess, float ToMore, float ToSee) NeighbourSeconds => (2.5f, 1.5f, 2);

    /// <summary>A number is named in the end: that of the goal, or its neighbour with less (-1) or more (1).</summary>
    protected virtual void Meet(int number, int way)
    {
        map[number].Show(isKnown: true);
        map[number].Node.Pulse(1.3f, 1, 2);
    }

    /// <summary>The goal is found, and both of its neighbours will be named.</summary>
    protected virtual void Find(int less, int more) { }

    private async Task Answer()
    {
        _presses++;
        if (_current != _answer)
        {
            SoundLoader.PlaySfxFromKey(Map_SoundKey.mn622_wrong);
            sign.Pulse(1.2f);
            foreach (var thing in Asking)
                thing.SayNo();
            Interact!.Choose(_current, _answer);
            if (Miss())
                await Travel(_answer);
            else
                SoundLoader.PlayFromKey(WhyNotHere);
            return;
        }
        Interact!.CanInteract = false;
        Hit();
        foreach (var thing in joySticks.Append(sign))
            thing.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(Map_SoundKey.mn622_answer);
        var (less, more) = (Neighbour(_answer, -1)!.Value, Neighbour(_answer, 1)!.Value);
        Find(less, more);
        ShowPrize();
        Celebrate().Forget();
        if (prize.Find<SkeletonRenderer>() is { } friend)
            await Pause(friend.Call(Cry.Joy));
        await Say(lines.Done);
        await Name(_answer, 0, 0);
        if (!meetsAcross)
            Camera.GoTo(ViewOf(_answer) with { Size = NeighboursInSight });
        var (toLess, toMore, toSee) = NeighbourSeconds;
        await Task.WhenAll(Say(lines.Less), Pause(toLess));
        await Name(less, -1, toSee);
        await Task.WhenAll(Say(lines.More), Pause(toMore));
        await Name(more, 1, toSee);
        await Say(lines.Known);
        await Task.WhenAll(Say(lines.End), Pause(toSee));
        CompleteStage();
    }

    /// <summary>The joy goes on, but behind the places, whose numbers are to be read, and never into anybody's words.</summary>
    private async Task Celebrate()
    {
        for (LetRocketsBurst(isBehind: false); ; LetRocketsBurst(isBehind: true))
            await Pause(SecondsApart);
    }

    private void LetRocketsBurst(bool isBehind)
    {
        if (!isBehind || !SoundManager.Instance.IsPlayingNar)
            SoundLoader.PlaySfxFromKey(Map_SoundKey.firework);
        var rockets = Node.Effect(Particles.Firework, order: isBehind ? 0 : 50);
        if (isBehind)
            rockets.SortingLayer = SortingLayers.Object;
        rockets.PlayOnce(map[_answer].Node.Position);
    }

    private void ShowPrize()
    {
        var place = map[_answer].Node.Position + map.Prize;
        prize.IsSwitchedOn = true;
        if (!isPrizeThere)
        {
            prize.MoveTo(place, 0.7f).From(vehicle.Position).Ease(Ease.OutBack);
            return;
        }
        prize.Position = place;
        prize.PopUp();
    }

    private Task Name(int place, int way, float toSee)
    {
        Meet(place, way);
        return Pause(MathF.Max(toSee, SpokenNumber.Say(place) + 0.3f));
    }
}

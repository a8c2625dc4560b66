namespace Tovana.Contents.Math.MO642;

/// <summary>Shows the child how fish from one row fill up the other one to ten.</summary>
public sealed class MO642_Subtro : MO642_FishStage
{
    private static readonly Picture s_tens = Picture.Draw("frame for ten fish", 1430, 136, static p => p.Stroke(Craft.Box(0, 0, 1420, 126, 60), Colors.Yellow, 7));

    protected override async Task Run()
    {
        await ShowBubbles();
        await Greet();
        await Say(MO642_SoundKey.kr_mo642_na2_12);
        await BurstBoth(1);
        var (upper, lower) = (leftBubble.Fishs.ToList(), rightBubble.Fishs.ToList());
        await Explain(MO642_SoundKey.kr_mo642_na2_13, leftNumber.Node, rightNumber.Node);
        var helpers = lower.TakeLast(Ten - upper.Count).ToArray();
        foreach (var fish in helpers)
            fish.MoveBy(new(30, 0), 1).Ease(Ease.InOutQuad);
        await Say(MO642_SoundKey.kr_mo642_na2_14);
        var places = FreePlace.Show(Node, upper.Count, Ten);
        await Explain(MO642_SoundKey.kr_mo642_na2_15, places);
        var tens = Node.Picture(s_tens, (UpperSpot(0) + UpperSpot(Ten - 1)) / 2, order: 19).Node;
        foreach (var (fish, place) in helpers.Zip(places))
        {
            shareData!.HandGuide!.Stop();
            shareData.HandGuide.ShowAt(fish.Position).Move(place.Position, 0.7f).Hide();
            await Pause(1);
            SoundLoader.PlayFromKey(MO642_SoundKey.MM413_pluck_4);
            await fish.MoveTo(place.Position, 1).Ease(Ease.InOutQuad).Finished(Visit);
            place.IsSwitchedOn = false;
            lower.Remove(fish);
            upper.Add(fish);
            leftNumber.Roll(upper.Count).Forget();
            rightNumber.Roll(lower.Count).Forget();
            await Pause(SpokenNumber.Say(upper.Count));
        }
        tens.ExFadeActive(false, 0.3f);
        await TellOfTen(upper, lower);
        await Tell(MO642_SoundKey.kr_mo642_na2_19);
    }
}

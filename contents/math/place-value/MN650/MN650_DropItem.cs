namespace Tovana.Contents.Math.MN650.Scripts;

/// <summary>A cup full of bubbles for whoever has its number. It says the number when it is touched.</summary>
public sealed class MN650_DropItem : Component
{
    private const float DigitHeight = 74;

    public Ride cup = null!;
    public DropPlace dropPanel = null!;

    /// <summary>The number in words. When somebody sits in the cup, digits in the colour of that friend take their place.</summary>
    public TextRenderer cupNumberText = null!;
    public ParticleSystem bubbles = null!;

    private SkeletonRenderer? _guest;

    public int numberValue { get; private set; }

    public bool IsFull => _guest is not null;

    public void TextSet(int number)
    {
        numberValue = number;
        cupNumberText.Text = MN650_Words.Of(number);
        dropPanel.Takes = piece => piece is MN650_DragItem item && item.number == number;
    }

    /// <summary>Reads the number aloud; gives its length.</summary>
    public float NumberSoundPlayOn()
    {
        Node.Pulse(1.12f);
        return SpokenNumber.Say(numberValue);
    }

    /// <summary>Somebody slips into the cup, which now shows the number in digits.</summary>
    public void MergeEventOn(MN650_DragItem item)
    {
        item.label.IsSwitchedOn = false;
        bubbles.PlayOnce();
        _guest = item.figure;
        cup.Seats[0].LocalPosition += new Vector3(0, item.rise, 0);
        cup.Take(item.Node, 0);
        cupNumberText.Node.IsSwitchedOn = false;
        Node.Numeral(numberValue, cupNumberText.Node.LocalPosition.AsVector2(), DigitHeight, item.color, order: cupNumberText.SortingOrder);
    }

    /// <summary>Whoever has slipped in claps for a moment, and rejoices.</summary>
    public float Rejoice()
    {
        _guest!.State.PlayOnce("clap", then: "sit");
        SoundLoader.PlaySfxFromKey(MN650_SoundKey.clap);
        return SoundManager.Instance.IsPlayingNar ? 0 : _guest.CallInTurn(Cry.Joy);
    }

    public void ChaClearPlayAnim() => _guest?.State.Set(0, "clap", loop: true);
}

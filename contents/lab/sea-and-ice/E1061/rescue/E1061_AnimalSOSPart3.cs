namespace Tovana.Contents.Exp.E1061;

/// <summary>The dolphin hangs in a net. Its scratches are washed.</summary>
public sealed class E1061_AnimalSOSPart3 : E1061_AnimalSOS
{
    public E1061_AnimalSOSPart3() => (caught, takeOff, free, sore, twoLeft, oneLeft, thanks, end, film) =
        (E1061_SoundKey.kr_E1061_cl_10, E1061_SoundKey.kr_E1061_ppi_07, [E1061_SoundKey.FreeDolphin], E1061_SoundKey.kr_E1061_cl_11, E1061_SoundKey.TwoLeftDolphin, E1061_SoundKey.OneLeftDolphin, [E1061_SoundKey.ThanksDolphin], E1061_SoundKey.kr_E1061_cl_12, LostRubbish.NetSinks);
}

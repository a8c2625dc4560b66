namespace Tovana.Contents.Exp.E1061;

/// <summary>A ring is stuck on the pelican's beak. It gets plasters.</summary>
public sealed class E1061_AnimalSOSPart2 : E1061_AnimalSOS
{
    public E1061_AnimalSOSPart2() => (caught, takeOff, free, sore, reminders, twoLeft, oneLeft, thanks, end, film) =
        (E1061_SoundKey.kr_E1061_cl_06, E1061_SoundKey.kr_E1061_ppi_04, [E1061_SoundKey.FreePelican, E1061_SoundKey.FreePelicanToo], E1061_SoundKey.kr_E1061_cl_07, [E1061_SoundKey.kr_E1061_cl_08], E1061_SoundKey.TwoLeftPelican, E1061_SoundKey.OneLeftPelican, [E1061_SoundKey.ThanksPelican, E1061_SoundKey.ThanksPelicanToo], E1061_SoundKey.kr_E1061_cl_09, LostRubbish.RingIsWashedAway);
}

namespace Tovana.Contents.Exp.E1061;

/// <summary>The turtle is wrapped in plastic, and gets ointment.</summary>
public sealed class E1061_AnimalSOSPart1 : E1061_AnimalSOS
{
    public E1061_AnimalSOSPart1() => (caught, takeOff, free, sore, reminders, twoLeft, oneLeft, thanks, end, film) =
        (E1061_SoundKey.kr_E1061_cl_01, E1061_SoundKey.kr_E1061_ppi_02, [E1061_SoundKey.FreeTurtle, E1061_SoundKey.FreeTurtleToo], E1061_SoundKey.kr_E1061_cl_02, [E1061_SoundKey.kr_E1061_cl_03, E1061_SoundKey.kr_E1061_cl_04], E1061_SoundKey.TwoLeft, E1061_SoundKey.OneLeft, [E1061_SoundKey.ThanksTurtle, E1061_SoundKey.ThanksTurtleToo], E1061_SoundKey.kr_E1061_cl_05, LostRubbish.WrapFliesAway);
}

namespace Tovana.Common.Script.Utils;

/// <summary>Small helpers of the app's core.</summary>
public static class Util
{
    /// <summary>Helpers for numbers.</summary>
    public static class Float
    {
        /// <summary>Whether two numbers lie within one whole unit.</summary>
        public static bool Equals(float num1, float num2) => MathF.Abs(num1 - num2) < 1;
    }

    /// <summary>Helpers for texts.</summary>
    public static class String
    {
        /// <summary>Calls a child by its name: Korean has another ending after a consonant than after a vowel.</summary>
        public static string GetAppellationName(string kidName, string firstVal, string secondVal) =>
            kidName + (kidName.Length > 0 && KoreanUtils.HasFinalConsonant(kidName[^1]) ? firstVal : secondVal);
    }
}

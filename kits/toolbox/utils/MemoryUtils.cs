using System.Runtime.InteropServices;

namespace Tovana.Common.Utils;

/// <summary>Reads the same bytes as something else.</summary>
public static class MemoryUtils
{
    public static sbyte[] ByteArrayToSbyteArray(byte[] bytes) => MemoryMarshal.Cast<byte, sbyte>(bytes).ToArray();
}
